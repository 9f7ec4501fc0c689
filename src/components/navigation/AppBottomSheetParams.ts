import type { StyleProp, ViewStyle } from 'react-native';
import type { UserInterfaceStyle } from '@/components/layout/UserInterfaceIdiomProvider';
import type { ModalWrapperProps } from '@/components/modals/ModalWrapperProps';

/** Screens of the app's bottom sheet: small tasks that have no page of their own. */
export type AppSheetName =
  | '_badgeDetail'
  | '_shareBadge'
  | '_shopSearchSettings'
  | '_shareStoreFavoriteList'
  | '_shareOrderList'
  | '_shareCollectionList'
  | '_notCustomerTip'
  | '_sellerIsHostingShowTip'
  | '_reportChatMessage'
  | '_chatSettings'
  | '_chatSheet';

export interface AppBottomSheetParams {
  initialScreen: AppSheetName;
  /** The parameters of the first screen only. */
  initialParams?: object;
  /** True by default. */
  dismissible?: boolean;
  /** Light by default. */
  userInterfaceStyle?: UserInterfaceStyle;
  /** Only for the sheet on phone layouts. */
  snapPoints?: readonly number[];
  initialSnapToIndex?: number;
  /** Only for the card on wide layouts. */
  modalWrapperProps?: Omit<ModalWrapperProps, 'ref' | 'children'>;
  cardStyle?: StyleProp<ViewStyle>;
}
