import type { PickupAddress } from '@/api/models/records';
import type { AddressParamList, OnPageViewed } from '@/appComponents/addresses/AddressParamList';
import type { GoLiveStackParamList } from '@/components/navigation/routes';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import type { PillsSelectorParams } from './pills/PillsSelectorParams';

export type PickupPageName = 'manage-pickup-addresses' | 'add-pickup-address' | 'edit-pickup-address';

export interface ManagePickupAddressesParams {
  onAddressSelected?: (address: PickupAddress) => void;
  onPageViewed?: (events: AnalyticEvents, page: PickupPageName) => void;
}
export interface AddPickupAddressParams {
  storeId: string;
  onPageViewed?: OnPageViewed;
}
export interface EditPickupAddressParams extends AddPickupAddressParams {
  address: PickupAddress;
}
export interface EventWarningParams {
  /** Called when the seller continues without an event: closes the warning and creates the show. */
  finish: () => void;
}

/** The pages on which a seller prepares a show. */
export type GoLiveParamList = GoLiveStackParamList &
  Pick<AddressParamList, '_country_select' | '_state_select'> & {
    _eventWarning: EventWarningParams;
    _pillSelector: PillsSelectorParams;
    _managePickupAddresses: ManagePickupAddressesParams;
    _addPickupAddress: AddPickupAddressParams;
    _editPickupAddress: EditPickupAddressParams;
  };
