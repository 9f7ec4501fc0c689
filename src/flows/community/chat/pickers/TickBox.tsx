/*
 * Draws a checked or an unchecked icon for `selected`; it handles no presses itself.
 */
import { CheckedIcon, UncheckedIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const TickBox = ({ selected }: { selected: boolean }) => {
  const Icon = selected ? CheckedIcon : UncheckedIcon;
  return <Icon size={useResponsiveContext().rpx(24)} />;
};
