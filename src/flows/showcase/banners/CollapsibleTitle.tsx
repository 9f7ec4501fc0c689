import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface CollapsibleTitleProps {
  title: string;
  /** Not told of a title that has but one line. */
  onCollapsed: (isCollapsed: boolean) => void;
}

/** One line; a press shows all of them, the next one hides them again. */
export const CollapsibleTitle = ({ title, onCollapsed }: CollapsibleTitleProps) => {
  const { rpx } = useResponsiveContext();
  const [isCollapsed, setIsCollapsed] = useState(true);
  const height = useRef<number>(undefined);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const before = height.current;
    height.current = layout.height;
    // A new width alone, as of a font that has just come, collapses nothing.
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
