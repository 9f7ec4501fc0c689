import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { useDialogFocus } from '@/components/focus/useDialogFocus';
import { useDialogName } from './useDialogName';

interface DialogProps extends Omit<ComponentProps<typeof Animated.View>, 'ref' | 'role'> {
  /** "none" while it shows a whole page instead of a dialog. */
  role?: 'dialog' | 'menu' | 'none';
  /** Closes the dialog, as a press beside it does. Undefined while it can't be dismissed. */
  onEscape?: () => void;
}

/**
 * The container of a dialog or menu over a page. Takes the focus, keeps Tab inside, and returns the focus when it
 * closes.
 */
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
