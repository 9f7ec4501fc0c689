import { ShippingMode } from '@/api/enums/shippingMethods';
import type { CreateLiveStreamRequest } from '@/api/models/shows';
import type { ProfileUserType } from '@/domain/enums/users';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import type { ActiveEventTemplate } from '@/flows/golive/events/ActiveEventTemplate';
import { permissionFor } from '@/flows/golive/permissionFor';
import { ShowMode } from '@/flows/golive/showMode/ShowMode';

export interface GoLiveValues {
  title: string;
  practiceMode: boolean;
  upcomingShow: UpcomingShow | undefined;
  /** Contains at most one event. */
  event: ActiveEventTemplate[];
  showMode: ShowMode;
  isNftGated: boolean;
  isPatreonGated: boolean;
}

interface Host {
  userType: ProfileUserType | undefined;
  device: string;
  versionTag: string;
  addressId: string | undefined;
}

export const shippingModesOf: Record<ShowMode, ShippingMode[]> = {
  [ShowMode.Shipping]: [ShippingMode.Shipping],
  [ShowMode.Pickup]: [ShippingMode.Pickup],
  [ShowMode.ShippingPickup]: [ShippingMode.Shipping, ShippingMode.Pickup],
};

/** The request contains the chosen pickup address in every mode, even for shipping only. */
export const createLiveStreamRequest = (
  { title, practiceMode, upcomingShow, event: [entry], showMode, isNftGated, isPatreonGated }: GoLiveValues,
  { userType, device, versionTag, addressId }: Host,
): CreateLiveStreamRequest => ({
  title,
  upcomingShowId: upcomingShow?.id,
  showEventId: entry?.event.id,
  showEventTemplateId: entry?.template.id,
  permission: permissionFor(practiceMode, userType),
  device,
  versionTag,
  shippingMode: shippingModesOf[showMode],
  addressId,
  isNftGated,
  isPatreonGated,
});
