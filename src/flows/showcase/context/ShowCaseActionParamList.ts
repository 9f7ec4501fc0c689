import type { AddressDetailParams } from '@/appComponents/addresses/AddressParamList';
import type { CheckoutAddressChoice } from '@/appComponents/addresses/useCheckoutAddresses';
import type { NewPaymentParams } from '@/appComponents/payment/PaymentParamList';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import type { SendItem } from '@/domain/sendItem/SendItem';
import type { SellerApplicationTemplate } from '@/domain/show/SellerApplicationTemplate';
import type { ListingManagementParamList } from '@/flows/catalog/ListingManagementParamList';
import type { PromoCodeParamList } from '@/flows/coupons/PromoCodeParamList';
import type { TwoWayStreamCallingParams } from '@/flows/golive/calls/TwoWayStreamCallingParams';
import type { CallHistoryParams } from '@/flows/golive/viewers/WiredLiveCallHistorySelectorSelectorPage';
import type { LiveViewerSelectorParams } from '@/flows/golive/viewers/WiredLiveViewerSelectorPage';
import type { ListingDetailParams } from '@/flows/pdp/detail/ListingDetailParams';
import type { SendGiftConfirmationParams } from '@/flows/purchase/confirm/SendGiftConfirmationParams';
import type {
  GuestAccountCreationSuccessParams,
  GuestAccountSmsCodeParams,
} from '@/flows/purchase/guest/GuestAccountParams';
import type { PickupAddressDetailParams, ShippingInfoParams } from '@/flows/purchase/info/infoParams';
import type { PurchasePreviewParams } from '@/flows/purchase/preview/PurchasePreviewParams';
import type { PurchaseSuccessParams } from '@/flows/purchase/result/PurchaseSuccessParams';
import type { ManageAuctionParams } from '@/flows/showcase/auction/manage/ManageAuctionPage';
import type { GiftReminder } from '@/flows/showcase/gifting/GiftReminder';
import type { InventoryListingSelectorParams } from '@/flows/showcase/listings/WiredInventoryListingSelector';
import type { ListingListParams } from '@/flows/showcase/listings/WiredListingListAudiencePage';
import type {
  AuctionSendItemParams,
  NormalSendItemParams,
  ReceiveSendItemParams,
  SendItemConfirmationParams,
} from '@/flows/showcase/sendItem/SendItemParams';
import type { ShowIsOverParams } from '@/flows/showcase/showEnd/ShowIsOverScreen';
import type { AddTimerParams } from '@/flows/showcase/timers/WiredAddTimerPage';

/** Every screen of the show's action sheet, with what it takes. Each feature keeps its own lines. */
export type ShowCaseActionParamList = PromoCodeParamList &
  ListingManagementParamList & {
    _listingDetail: ListingDetailParams;
    _purchase: PurchasePreviewParams;
    _shippingFeeInfo: ShippingInfoParams;
    _pickupAddressDetail: PickupAddressDetailParams;
    _selectAddress: CheckoutAddressChoice;
    _selectPayment: undefined;
    _purchaseSuccess: PurchaseSuccessParams;
    _purchaseFailed: { error: unknown };
    _purchaseSoldOut: { error: unknown };
    _guestAccountSmsCode: GuestAccountSmsCodeParams;
    _guestAccountCreationSuccess: GuestAccountCreationSuccessParams;

    _state_select: undefined;
    _country_select: undefined;
    _address_create: AddressDetailParams;
    _address_update: undefined;
    _setDefaultAddress: undefined;
    _newPayment: NewPaymentParams;
    _payments: undefined;

    _startAuctionPreview: { listing: Listing };
    _auctionBiding: undefined;
    _auctionManage: ManageAuctionParams;
    _auctionList: undefined;
    _addTimer: AddTimerParams | undefined;
    _timerViewer: undefined;

    _sendItemNormal: NormalSendItemParams;
    _sendItemAuction: AuctionSendItemParams;
    _sendItemConfirmation: SendItemConfirmationParams;
    _confirmReceivedSendItem: { sendItem: SendItem };
    _receiveSendItem: ReceiveSendItemParams;

    _receiverShippingAddressRequired: { receiver: Profile };
    _addShippingAddressReminder: { reminderId: string };
    _sendGiftSuccess: { receiver: Profile; listing: Listing };
    _receivedGift: { reminder: GiftReminder };
    _sendGiftConfirmation: SendGiftConfirmationParams;

    _tipJarCreate: undefined;
    _tipJarDetail: undefined;
    _tipJarPurchase: undefined;
    _tipJarSuccess: undefined;

    _giveaway_create: undefined;
    _giveaway_selectListing: undefined;
    _giveaway_selectVariant: undefined;
    _giveaway_detailAudience: { giveawayId: string };
    _giveaway_detailHost: { giveawayId: string };
    _giveaway_listingDetail: undefined;
    _giveaway_entries: undefined;
    _giveaway_winners: undefined;
    _giveaway_selectWinner: undefined;
    _giveaway_confirmReceived: undefined;

    _inventoryListingSelector: InventoryListingSelectorParams;
    _listings: ListingListParams | undefined;
    _listingsSendGift: { giftReceiver: Profile };
    _catalogs: undefined;
    _showIsOver: ShowIsOverParams;

    _applicationDetail: { eventId: string; template: SellerApplicationTemplate };
    _selectLiveViewer: LiveViewerSelectorParams;
    _showActions: undefined;
    _broadcastSettings: undefined;
    _showControlsSetting: undefined;
    _twoWayStreamCallingPage: TwoWayStreamCallingParams;
    _callHistory: CallHistoryParams;
    _pauseLiveStream: undefined;
    _liveStreamWrap: undefined;
    _helpAlert: undefined;
    _activitiesHost: undefined;
  };
