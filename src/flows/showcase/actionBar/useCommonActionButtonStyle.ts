import type { ViewStyle } from 'react-native';

export type ActionButtonsOrientation = 'horizontal' | 'vertical';

/** What stands between the round buttons of a show room. Beside the bid button there is little room. */
export const useCommonActionButtonStyle = (
  orientation: ActionButtonsOrientation,
  options?: { withBidButton: boolean },
): ViewStyle =>
  orientation === 'vertical' ? { marginTop: 10 } : { marginLeft: options?.withBidButton ? 3 : 10 };
