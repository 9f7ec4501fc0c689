import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, type ScrollViewProps } from 'react-native';

type Size = { width: number; height: number };

const useSize = () => {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const update = (width: number, height: number) =>
    setSize((known) => (known.width === width && known.height === height ? known : { width, height }));
  return [size, update] as const;
};

const renderPlainScrollView = (props: ScrollViewProps) => <ScrollView {...props} />;

type CentralizedScrollViewProps = Pick<
  ScrollViewProps,
  'horizontal' | 'style' | 'contentContainerStyle' | 'children' | 'scrollEnabled'
> & { renderScrollView?: (props: ScrollViewProps) => ReactNode };

/** Centres its content if it fits into the view. Larger content scrolls from its start. */
export const CentralizedScrollView = ({
  horizontal,
  contentContainerStyle,
  renderScrollView = renderPlainScrollView,
  ...props
}: CentralizedScrollViewProps) => {
  const [view, setView] = useSize();
  const [content, setContent] = useSize();
  const fits = horizontal ? content.width <= view.width : content.height <= view.height;
  const margins = horizontal
    ? { marginLeft: 'auto' as const, marginRight: 'auto' as const }
    : { marginTop: 'auto' as const, marginBottom: 'auto' as const };
  return renderScrollView({
    ...props,
    horizontal,
    // Some browsers would show the scroll bar over the content.
    showsHorizontalScrollIndicator: !horizontal,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => setView(layout.width, layout.height),
    onContentSizeChange: setContent,
    contentContainerStyle: [fits && margins, contentContainerStyle],
  });
};
