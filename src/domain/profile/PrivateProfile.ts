import type { StoredAddress } from '@/api/models/records';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { RovantaConnectionStatus, SellerOnboardingStepType } from '@/domain/enums/sellerTools';
import type { NotificationFlags } from './NotificationFlags';

/** The part of a user's profile that no other user can see or change. */
export interface PrivateProfile extends NotificationFlags {
  id: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  phoneNumber?: string;

  defaultAddress?: StoredAddress | null;
  extraAddresses?: StoredAddress[];
  defaultPaymentType?: 'applepay' | 'credit';
  /** The id of the default card. */
  defaultPayment?: string;

  deviceTokens?: { token: string; registerTime: Timestamp }[];
  /** The user's answer to iOS's tracking prompt, as iOS reports it. */
  iOSTrackingTransparencySetting?: string;
  watchPasscodeCount?: number;

  sellerShippingAddress?: StoredAddress;
  defaultProductTaxCode?: string;
  payoutMethodBank?: Record<'firstName' | 'lastName' | 'accountNumber' | 'routingNumber', string>;
  shouldStartShowByWeb?: boolean;
  startDateToCountNewOrders?: Timestamp;
  kvrPay?: { connected?: boolean };
  rovanta?: {
    onboardingFinished?: boolean;
    onboardingFinishedAt?: Timestamp;
    connectionStatus?: RovantaConnectionStatus;
    waitingForAppSetup?: boolean;
    appSetupFinished?: boolean;
  };

  storeInfoConfirmed?: boolean;
  businessLocationConfirmed?: boolean;
  shippingOptionsConfirmed?: boolean;
  sellerOnboardingState?: Partial<
    Record<SellerOnboardingStepType, { finished?: boolean; finishedAt?: Timestamp }>
  >;
  sellerOnboardingCompleted?: boolean;
  sellerOnboardingCompletedBy?: string;
  sellerOnboardingCompletedAt?: Timestamp;
}
