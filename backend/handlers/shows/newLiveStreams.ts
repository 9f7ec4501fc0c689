import { publicPickupAddress } from '@backend/handlers/stores/pickupAddresses';
import type { Documents } from '@backend/market';
import { pushShowStarted } from '@backend/pushes/showPushes';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { ShippingMode } from '@/api/enums/shippingMethods';
import type { CreateLiveStreamRequest } from '@/api/models/shows';
import { ShowPermission } from '@/domain/enums/shows';
import { type Fields, readField } from '@/wire/documents';
import { newId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { findShow, requireHost, requireUnfinished } from './liveStreams';
import { requireOpenEventRow, requireStreamer, requireTitle } from './newShowRules';
import { updateAnnouncement } from './updateAnnouncement';

const findPickupAddress = (documents: Documents, uid: string, request: CreateLiveStreamRequest) => {
  const { addressId, shippingMode } = request;
  const address = addressId ? documents.get(`stores/${uid}/pickupAddresses/${addressId}`) : undefined;
  if (!address && (addressId || shippingMode.includes(ShippingMode.Pickup)))
    refuse('INVALID_ARGUMENT', 'This show needs one of your pickup addresses.', badRequest('addressId'));
  return address && addressId ? publicPickupAddress(address, addressId) : undefined;
};

/** Refuses if the upcoming show is live already. After it has ended, it can be held again. */
const requireNotOnAir = (documents: Documents, { liveStreamId }: Fields) => {
  const begun = liveStreamId ? documents.get(`liveStreams/${liveStreamId}`) : undefined;
  if (readField(begun, 'primary.status.initialized') && !readField(begun, 'primary.status.finished'))
    refuse('FAILED_PRECONDITION', 'This upcoming show has already started.');
};

const findAnnouncement = (documents: Documents, uid: string, id: string | undefined) => {
  if (!id) return undefined;
  const show = documents.get(`upcomingShows/${id}`);
  if (show?.userId !== uid) return refuse('NOT_FOUND', 'This upcoming show is gone.');
  requireNotOnAir(documents, show);
  return { ...show, id };
};

/**
 * The upcoming show's live stream that still waits in its green room, with all that the seller has prepared there. A
 * practice show has a room of its own.
 */
const findGreenRoom = (documents: Documents, upcomingShowId: string, permission: ShowPermission) =>
  documents.list('liveStreams', {
    where: [
      ['upcomingShow.id', '==', upcomingShowId],
      ['permission', '==', permission],
      ['primary.status.initialized', '==', false],
      ['primary.status.finished', '==', false],
      ['primary.status.aborted', '==', false],
    ],
    order: [['createdAt', 'desc']],
    limit: 1,
  })[0]?.id;

export const newLiveStreamHandlers: Handlers = {
  /** The show waits in its green room until its host starts it. */
  liveStreamApiControllerCreateLiveStream: ({ params, me, market: { documents } }) => {
    const { createLiveStreamRequest: request } = params;
    const { uid } = requireUser(me);
    const profile = requireStreamer(documents, uid);
    const title = requireTitle(request.title);
    if (!request.shippingMode.length)
      refuse('INVALID_ARGUMENT', 'Choose how buyers get their things.', badRequest('shippingMode'));
    const pickupAddress = findPickupAddress(documents, uid, request);
    const upcomingShow = findAnnouncement(documents, uid, request.upcomingShowId);
    if (request.showEventId) requireOpenEventRow(documents, request.showEventId, request.showEventTemplateId);

    const now = Timestamp.now();
    const id = (upcomingShow && findGreenRoom(documents, upcomingShow.id, request.permission)) ?? newId();
    documents.set(`liveStreams/${id}`, {
      title,
      background: documents.get(`stores/${uid}`)?.defaultCoverImage ?? profile.avatar,
      permission: request.permission,
      shippingMode: request.shippingMode,
      pickupAddress,
      upcomingShow,
      eventId: request.showEventId,
      eventTemplateId: request.showEventTemplateId,
      // Without this, discovery lists an event's live shows only in the event.
      visibilityOfEventShowOnDiscovery: request.showEventId ? true : undefined,
      isNftGated: request.isNftGated,
      isPatreonGated: request.isPatreonGated,
      showCustomization: documents.get(`stores/${uid}`)?.showCustomization,
      createdAt: now,
      primary: {
        userId: uid,
        profile,
        device: request.device,
        lastConnect: now,
        status: { initialized: false, finished: false, aborted: false, available: true },
      },
      secondary: null,
    });
    return { id };
  },

  liveStreamApiControllerStartLiveStream: ({ params: { liveStreamId }, me, deviceId, market }) => {
    const { documents } = market;
    const show = findShow(documents, liveStreamId);
    requireHost(show, me, 'Only the host can start this show.');
    requireUnfinished(show);
    if (readField(show, 'primary.status.initialized')) return;
    const upcomingShowId = String(readField(show, 'upcomingShow.id'));
    // The seller may have deleted the announcement meanwhile.
    const announcement = documents.get(`upcomingShows/${upcomingShowId}`);
    if (announcement) requireNotOnAir(documents, announcement);
    documents.update(`liveStreams/${liveStreamId}`, {
      'primary.status.initialized': true,
      // Resume a show that was paused in its green room because the camera's device had disconnected.
      ...(deviceId === readField(show, 'primary.device') && { 'primary.status.available': true }),
      startedAt: Timestamp.now(),
    });
    // Leads users who wait in the upcoming show's room to the live show, unless this is only a practice for it.
    const isOnlyPractice =
      show.permission === ShowPermission.None && announcement?.permission !== ShowPermission.None;
    if (announcement && !isOnlyPractice) updateAnnouncement(documents, upcomingShowId, { liveStreamId });
    documents.set(`publicLiveStreamStates/${liveStreamId}`, { isLive: true }, { merge: true });
    pushShowStarted(market, liveStreamId);
  },
};
