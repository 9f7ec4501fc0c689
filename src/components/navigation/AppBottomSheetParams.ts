import type { StyleProp, ViewStyle } from 'react-native';
import type { UserInterfaceStyle } from '@/components/layout/UserInterfaceIdiomProvider';
import type { ModalWrapperProps } from '@/components/modals/ModalWrapperProps';

/** Small tasks that belong to no page of their own. */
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
  /** For the first screen alone. */
  initialParams?: object;
  /** True unless said otherwise. */
  dismissible?: boolean;
  /** Light unless said otherwise. */
  userInterfaceStyle?: UserInterfaceStyle;
  /** Of the sheet on phone layouts. */
  snapPoints?: readonly number[];
  initialSnapToIndex?: number;
  /** Of the card on wide layouts. */
  modalWrapperProps?: Omit<ModalWrapperProps, 'ref' | 'children'>;
  cardStyle?: StyleProp<ViewStyle>;
}
