/*
 * Draws the text of one tab, bold if it is focused and semi-bold if not.
 */
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface UserFrontTabItemLabelProps {
  text: string;
  color: string;
  focused: boolean;
}

export const UserFrontTabItemLabel = ({ text, color, focused }: UserFrontTabItemLabelProps) => {
  const { rpx } = useResponsiveContext();
  // Rounded down to a whole number. If a unit is one pixel, 12.5 becomes 12 with a line height of
  // 18, and 14 gets 21.
  const size = Math.floor(rpx(useIsMobileLayout() ? 12.5 : 14));
  return (
    <Typography.Text
      bold={focused}
      semiBold={!focused}
      align="center"
      numberOfLines={1}
      ellipsizeMode="middle"
      color={color}
      size={size}
      lineHeight={Math.round(size * 1.5)}
    >
      {text}
    </Typography.Text>
  );
};
