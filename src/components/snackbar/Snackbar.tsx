import { cloneElement, isValidElement, type ReactNode } from 'react';

export interface SnackbarActions {
  onPress?: () => void;
  onDismiss?: () => void;
}

/** Passes the snackbar's handlers on to its content. */
const Snackbar = ({ children, onPress, onDismiss }: SnackbarActions & { children?: ReactNode }) =>
  isValidElement<SnackbarActions>(children)
    ? cloneElement(children, { onPress: children.props.onPress ?? onPress, onDismiss })
    : children;
export default Snackbar;
