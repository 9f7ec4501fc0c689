import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { TouchableLink, type TouchableLinkProps } from './TouchableLink';

interface LinkButtonProps
  extends Pick<
    TouchableLinkProps,
    'url' | 'hitSlop' | 'style' | 'textStyle' | 'textDecorationLine' | 'children' | 'onPress'
  > {
  title: string;
}

export const LinkButton = ({
  title,
  textDecorationLine = 'underline',
  textStyle,
  ...link
}: LinkButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableLink
      {...link}
      text={title}
      textDecorationLine={textDecorationLine}
      textStyle={[{ fontSize: rpx(12), lineHeight: rpx(18) }, textStyle]}
    />
  );
};
