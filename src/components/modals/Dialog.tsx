import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { useDialogFocus } from '@/components/focus/useDialogFocus';
import { useDialogName } from './useDialogName';

interface DialogProps extends Omit<ComponentProps<typeof Animated.View>, 'ref' | 'role'> {
  /** "none" while it holds a whole page, which lies over nothing. */
  role?: 'dialog' | 'menu' | 'none';
  /** What a press beside it does; nothing while it may not be dismissed. */
  onEscape?: () => void;
}

/** The box of whatever lies over a page. It takes the focus, keeps Tab inside, and gives the focus back when it goes. */
export const Dialog = ({ role = 'dialog', onEscape, ...view }: DialogProps) => {
  const isDialog = role !== 'none';
  const ref = useDialogFocus(onEscape, isDialog);
  useDialogName(isDialog ? ref : undefined);
  return (
    <Animated.View
      ref={ref}
      role={role}
      aria-modal={role === 'dialog' || undefined}
      accessibilityViewIsModal={role !== 'none'}
      onAccessibilityEscape={onEscape}
      {...view}
    />
  );
};
