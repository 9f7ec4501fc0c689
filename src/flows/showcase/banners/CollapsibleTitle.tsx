import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface CollapsibleTitleProps {
  title: string;
  /** Called when the title has been collapsed or expanded, but never for one that fits on one line. */
  onCollapsed: (isCollapsed: boolean) => void;
}

/** A title that is cut to one line. A press expands it, and the next one collapses it again. */
export const CollapsibleTitle = ({ title, onCollapsed }: CollapsibleTitleProps) => {
  const { rpx } = useResponsiveContext();
  const [isCollapsed, setIsCollapsed] = useState(true);
  const height = useRef<number>(undefined);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const before = height.current;
    height.current = layout.height;
    // A change of the width alone doesn't count, for example when a font has loaded.
    if (before !== undefined && before !== layout.height) onCollapsed(before > layout.height);
  };
  return (
    <Typography.Title
      level={2}
      color={Colors.White}
      lineHeight={rpx(22)}
      maxFontSizeMultiplier={1.6}
      numberOfLines={isCollapsed ? 1 : undefined}
      onPress={() => setIsCollapsed((was) => !was)}
      onLayout={onLayout}
    >
      {title}
    </Typography.Title>
  );
};
