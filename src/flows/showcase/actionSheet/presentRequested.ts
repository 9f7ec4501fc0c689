import type { RefObject } from 'react';
import { firstValueFrom } from 'rxjs';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import type { Listing } from '@/domain/listing/Listing';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { giveawayPageFor } from '@/flows/showcase/giveaway/giveawayPageFor';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { type DocumentSnapshot, docDataWithIdOrNull, docQuery, snapshotToDataWithId } from '@/services/cloud';
import type { CouponServiceHelper } from '@/services/coupons/CouponServiceHelper';
import { showAlert } from '@/services/errors/showAlert';
import {
  type GiveawayServiceHelper,
  isGiveawayAvailableShowRef,
} from '@/services/giveaways/GiveawayServiceHelper';
import type { ListingFirestoreHelper } from '@/services/listings/ListingFirestoreHelper';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { eventTicketsQuery } from '@/services/shows/eventTickets';
import { sellerApplicationTemplatesQuery } from '@/services/shows/sellerApplicationTemplates$';
import { isId } from '@/wire/paths';
import { presentWhenSettled } from './presentWhenSettled';

type Actions = RefObject<ShowCaseActionsHandle | null>;

const reportListingView =
  ({ type }: CurrentShow) =>
  (events: AnalyticEvents) => {
    if (type === 'liveShow') events.liveShowItemDetailPageViewed();
    if (type === 'upcomingShow') events.upcomingShowItemDetailPageViewed();
  };

/** Opens the page of a listing, or alerts that it is gone. */
export const showListing = (
  actions: Actions,
  snapshot: DocumentSnapshot<Listing> | null,
  show: CurrentShow,
) => {
  if (!snapshot?.exists) return showAlert('Product is no longer available');
  const listing = { ...snapshotToDataWithId(snapshot), requireShipping: true };
  presentWhenSettled(actions, '_listingDetail', { listing, onPageViewed: reportListingView(show) });
};

const presentListing = async (
  id: string,
  show: CurrentShow,
  actions: Actions,
  listings: ListingFirestoreHelper,
) => {
  const { seller } = showInfo(show);
  const listing$ =
    show.type === 'event'
      ? docQuery(eventTicketsQuery(show.event.id).doc(id))
      : show.type === 'liveShow'
        ? listings.getLiveStreamListing(show.liveStream.id, id)
        : seller && listings.getStorePublicListing(seller.id, id);
  if (listing$) showListing(actions, await firstValueFrom(listing$), show);
};

const presentApplication = async (id: string, eventId: string, actions: Actions) => {
  const templates = sellerApplicationTemplatesQuery(eventId);
  const template = await firstValueFrom(docDataWithIdOrNull(templates.doc(id)));
  if (!template) return showAlert('Application is no longer available');
  if (!template.active) return showAlert(`Application ${template.name} is no longer available`);
  presentWhenSettled(actions, '_applicationDetail', { eventId, template });
};

const presentCoupon = async (
  id: string,
  show: CurrentShow,
  actions: Actions,
  coupons: CouponServiceHelper,
) => {
  const coupon = isId(id) ? await firstValueFrom(coupons.getShowRelatedCouponById$(id, show)) : null;
  if (!coupon) return showAlert('Coupon is no longer available');
  presentWhenSettled(actions, '_promoCode_redeemableDetail', { coupon });
};

const presentGiveaway = async (
  id: string,
  show: CurrentShow,
  actions: Actions,
  giveaways: GiveawayServiceHelper,
) => {
  const showRef = CurrentShow.toShowRef(show);
  const giveaway =
    isGiveawayAvailableShowRef(showRef) && (await firstValueFrom(giveaways.getGiveawayById(showRef, id)));
  // The "You've Won" notification leads here too, and must not cover the page on which the winner accepts the prize.
  const isAccepting = actions.current?.navigator?.getCurrentRoute()?.name === '_giveaway_confirmReceived';
  if (giveaway && !isAccepting) presentWhenSettled(actions, ...giveawayPageFor(giveaway));
};

/** Opens what a link to a show asks for, such as "listing_<id>". A request that doesn't fit the show is ignored. */
export const presentRequested = async (
  request: string,
  show: CurrentShow,
  actions: Actions,
  { listingFirestoreHelper, couponServiceHelper, giveawayServiceHelper }: ServiceFactory,
) => {
  const [, kind = request, id = ''] = /^(listing|apply|coupon|giveaway)_(.*)$/s.exec(request) ?? [];
  switch (kind) {
    case 'listing':
      return presentListing(id, show, actions, listingFirestoreHelper);
    case 'apply':
      return show.type === 'event' && presentApplication(id, show.event.id, actions);
    case 'coupon':
      return presentCoupon(id, show, actions, couponServiceHelper);
    case 'giveaway':
      return presentGiveaway(id, show, actions, giveawayServiceHelper);
    case 'listings':
      return presentWhenSettled(actions, '_listings');
    case 'applications':
      return show.type === 'event' && presentWhenSettled(actions, '_showActions');
    case 'showActions':
      return presentWhenSettled(actions, '_showActions');
  }
};
