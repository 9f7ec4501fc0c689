import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ModalWrapperHandle {
  /** Closes the card and leaves its page. */
  dismiss: () => void;
}

export interface ModalWrapperProps {
  ref?: Ref<ModalWrapperHandle>;
  /** A card in the middle of the screen, a panel along its right edge, or the whole page, as on phone layouts. */
  form?: 'card' | 'aside' | 'page';
  /** Size of the card. */
  width?: number;
  height?: number;
  /** Whether a press beside the card closes it. */
  dismissible?: boolean;
  onDismiss?: () => void;
  /** Called after the card or side panel has closed, whatever closed it. Never called for a whole page. */
  onClose?: () => void;
  backgroundColor?: string;
  backdropBackgroundColor?: string;
  shadowColor?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Drawn over the card's frame and not clipped by it. */
  decoratedView?: ReactNode;
  children?: ReactNode;
}
