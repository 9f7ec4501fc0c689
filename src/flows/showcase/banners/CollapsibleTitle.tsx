import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface CollapsibleTitleProps {
  title: string;
  /** Called after each layout. A title that fits on one line always counts as collapsed. */
  onCollapsed: (isCollapsed: boolean) => void;
}

/** A title that is cut to one line. A press expands it, and the next one collapses it again. */
export const CollapsibleTitle = ({ title, onCollapsed }: CollapsibleTitleProps) => {
  const { rpx } = useResponsiveContext();
  const [isCollapsed, setIsCollapsed] = useState(true);
  const lineHeight = rpx(22);
  /** The factor by which the system's font size makes a line higher. */
  const fontScale = useRef(1);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (isCollapsed) fontScale.current = layout.height / lineHeight;
    onCollapsed(isCollapsed || layout.height < 1.5 * lineHeight * fontScale.current);
  };
  return (
    <Typography.Title
      level={2}
      color={Colors.White}
      lineHeight={lineHeight}
      maxFontSizeMultiplier={1.6}
      numberOfLines={isCollapsed ? 1 : undefined}
      onPress={() => setIsCollapsed((was) => !was)}
      onLayout={onLayout}
    >
      {title}
    </Typography.Title>
  );
};
