import { cloneElement, isValidElement, type ReactNode } from 'react';

export interface SnackbarActions {
  onPress?: () => void;
  onDismiss?: () => void;
}

/** Hands the banner's actions to the element that draws it. */
const Snackbar = ({ children, onPress, onDismiss }: SnackbarActions & { children?: ReactNode }) =>
  isValidElement<SnackbarActions>(children)
    ? cloneElement(children, { onPress: children.props.onPress ?? onPress, onDismiss })
    : children;
export default Snackbar;
