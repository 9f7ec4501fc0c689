import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const TEXT_LINES = 2;

/** The sizes of a show card and of the text below it. */
export const useShowCardMetrics = () => {
  const { rpx } = useResponsiveContext();
  const lineHeight = rpx(12);
  const verticalPadding = rpx(6);
  const textContentHeight = lineHeight * TEXT_LINES;
  const textHeight = textContentHeight + 2 * verticalPadding;
  const suggestedImageHeight = rpx(210);
  return {
    lineHeight,
    verticalPadding,
    textContentHeight,
    textHeight,
    suggestedWidth: rpx(130),
    suggestedImageHeight,
    suggestedHeight: suggestedImageHeight + textHeight,
    suggestedMargin: rpx(8),
  };
};
