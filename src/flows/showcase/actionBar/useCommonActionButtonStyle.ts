import type { ViewStyle } from 'react-native';

export type ActionButtonsOrientation = 'horizontal' | 'vertical';

/** The margin between the round buttons of a show room, which is smaller beside the bid button. */
export const useCommonActionButtonStyle = (
  orientation: ActionButtonsOrientation,
  options?: { withBidButton: boolean },
): ViewStyle =>
  orientation === 'vertical' ? { marginTop: 10 } : { marginLeft: options?.withBidButton ? 3 : 10 };
