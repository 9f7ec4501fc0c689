import {
  catchError,
  defer,
  filter,
  map,
  type Observable,
  of,
  Subject,
  startWith,
  switchMap,
  throttleTime,
} from 'rxjs';
import { ErrorReasons } from '@/api/errors';
import type { LiveStreamGiveawayItemApi } from '@/api/resources/LiveStreamGiveawayItemApi';
import type { UpcomingShowGiveawayItemApi } from '@/api/resources/UpcomingShowGiveawayItemApi';
import { GiveawayItemStatus } from '@/domain/enums/giveaways';
import {
  conditionsOfCriteria,
  criteriaOfCondition,
  type GiveawayCondition,
} from '@/domain/giveaway/GiveawayCondition';
import {
  type GiveawayEntrant,
  type GiveawayEntrantDocument,
  isWinner,
  transformServerGiveawayEntrant,
} from '@/domain/giveaway/GiveawayEntrant';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import type { CreateGiveawayInput } from '@/domain/giveaway/giveawayForm';
import type { ShowRef } from '@/domain/show/ShowRef';
import {
  collectionDataWithId,
  createObservableQuery,
  docDataWithIdOrNull,
  docQuery,
  type Query,
  snapshotsToDataArrayWithId,
} from '@/services/cloud';
import { findErrorInfo } from '@/services/errors/findErrorInfo';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { LiveQuery } from '@/services/paging/LiveQuery';
import { addOnce } from '@/services/rest/addOnce';
import { changeOnce } from '@/services/rest/changeOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { liveStreamDoc, upcomingShowDoc } from '@/services/shows/showDocuments';

export type GiveawayShowRef = Extract<ShowRef, { type: 'liveShow' | 'upcomingShow' }>;

export const isGiveawayAvailableShowRef = (ref: ShowRef): ref is GiveawayShowRef =>
  ref.type === 'liveShow' || ref.type === 'upcomingShow';

export interface AssignGiveawayWinnerInput {
  winnerId: string;
  needShippingFee: boolean;
  quantity: number;
  subtotal: number;
}

/** The shortest time between two checks after `notifyUnmatchedConditionsMayChanged`, in ms. */
const CHECK_PAUSE = 1000;

const giveawaysOf = (ref: GiveawayShowRef) =>
  (ref.type === 'liveShow'
    ? liveStreamDoc(ref.liveStreamId)
    : upcomingShowDoc(ref.upcomingShowId)
  ).collection<GiveawayItem>('giveawayItems');

const pathOf = (ref: GiveawayShowRef, id: string) => giveawaysOf(ref).doc(id).path;

const entrantsOf = (ref: GiveawayShowRef, id: string) =>
  giveawaysOf(ref).doc(id).collection<GiveawayEntrantDocument>('entrants');

const asEntrants = (query: Query<GiveawayEntrantDocument>): LiveQuery<GiveawayEntrant> =>
  createObservableQuery(
    query,
    map(({ docs }) =>
      snapshotsToDataArrayWithId(docs).map((entrant) => transformServerGiveawayEntrant(entrant.id, entrant)),
    ),
  );

/**
 * The conditions that the user doesn't meet. If the check failed for another reason, all of the giveaway's conditions.
 */
const unmatchedAfter = (failure: unknown, { criteria }: GiveawayItem) => {
  const refusal = findErrorInfo(failure, ErrorReasons.GIVEAWAY_CRITERIA_FAILED_ERROR);
  if (!refusal) onErrorIgnore(failure);
  return conditionsOfCriteria(refusal ? [refusal.metadata?.criteriaType] : (criteria ?? []));
};

/** The giveaways of live and upcoming shows. Observables are updated in real time, and each call returns a new one. */
export class GiveawayServiceHelper {
  /** Emits the document path of a giveaway whose conditions should be checked again. */
  private readonly unmatchedConditionsMayChangedGiveawayIds = new Subject<string>();

  constructor(
    private readonly live: LiveStreamGiveawayItemApi,
    private readonly upcoming: UpcomingShowGiveawayItemApi,
  ) {}

  /** The giveaway that is open for entries, or null. If there are several, the one with the smallest id. */
  activeGiveaway(ref: GiveawayShowRef): Observable<GiveawayItem | null> {
    return collectionDataWithId(giveawaysOf(ref).where('status', '==', GiveawayItemStatus.created)).pipe(
      map(([first]) => first ?? null),
    );
  }

  getGiveawayById(ref: GiveawayShowRef, id: string): Observable<GiveawayItem | null> {
    return docDataWithIdOrNull(giveawaysOf(ref).doc(id));
  }

  /** Sorted by user id. */
  getGiveawayEntries(ref: GiveawayShowRef, id: string) {
    return asEntrants(entrantsOf(ref, id));
  }

  getAllGiveawayEntries(ref: GiveawayShowRef, id: string) {
    return this.getGiveawayEntries(ref, id)().pipe(map(({ docs }) => docs));
  }

  /** Includes winners who have declined the prize. */
  getGiveawayHistoricalWinners(ref: GiveawayShowRef, id: string) {
    return asEntrants(entrantsOf(ref, id).where('isWinner', '==', true));
  }

  notifyUnmatchedConditionsMayChanged(ref: GiveawayShowRef, id: string) {
    this.unmatchedConditionsMayChangedGiveawayIds.next(pathOf(ref, id));
  }

  /** Checks again whenever the giveaway changes, and after `notifyUnmatchedConditionsMayChanged`. */
  getGiveawayUnmatchedConditions(ref: GiveawayShowRef, id: string): Observable<GiveawayCondition[]> {
    const unmatchedIn = (giveaway: GiveawayItem | null, userId: string) =>
      !giveaway || giveaway.status === GiveawayItemStatus.finished
        ? of([])
        : defer(() => this.checkEligibility(ref, id, userId)).pipe(
            map(() => []),
            catchError((failure) => of(unmatchedAfter(failure, giveaway))),
          );
    return skipForUnauthenticatedUsers(
      (userId) =>
        this.unmatchedConditionsMayChangedGiveawayIds.pipe(
          filter((path) => path === pathOf(ref, id)),
          startWith(undefined),
          throttleTime(CHECK_PAUSE, undefined, { leading: true, trailing: true }),
          switchMap(() => this.getGiveawayById(ref, id)),
          switchMap((giveaway) => unmatchedIn(giveaway, userId)),
        ),
      [],
    );
  }

  getIsJoinedGiveaway(ref: GiveawayShowRef, id: string, userId: string) {
    return docQuery(entrantsOf(ref, id).doc(userId)).pipe(map(({ exists }) => exists));
  }

  getIsCurrentUserJoinedGiveaway(ref: GiveawayShowRef, id: string) {
    return skipForUnauthenticatedUsers((userId) => this.getIsJoinedGiveaway(ref, id, userId), false);
  }

  async createGiveaway(ref: GiveawayShowRef, { images, name, condition, ...prize }: CreateGiveawayInput) {
    const criteria = condition ? [criteriaOfCondition[condition]] : [];
    const request = { ...prize, coverImages: images, title: name, criteria };
    const sameGiveaways = giveawaysOf(ref)
      .where('listingId', '==', prize.listingId)
      .where('title', '==', name);
    await addOnce(JSON.stringify([ref, request]), sameGiveaways, () =>
      ref.type === 'liveShow'
        ? this.live.liveStreamGiveawayItemApiControllerCreateGiveawayItem({
            liveStreamId: ref.liveStreamId,
            liveStreamCreateGiveawayItemRequest: request,
          })
        : this.upcoming.upcomingShowGiveawayItemApiControllerCreateGiveawayItem({
            upcomingShowId: ref.upcomingShowId,
            upcomingShowCreateGiveawayItemRequest: request,
          }),
    );
  }

  async cancelGiveaway(ref: GiveawayShowRef, giveawayItemId: string) {
    await changeOnce(
      giveawaysOf(ref).doc(giveawayItemId),
      ({ status }) => status === GiveawayItemStatus.canceled,
      () =>
        ref.type === 'liveShow'
          ? this.live.liveStreamGiveawayItemApiControllerCancelGiveawayItem({ ...ref, giveawayItemId })
          : this.upcoming.upcomingShowGiveawayItemApiControllerCancelGiveawayItem({ ...ref, giveawayItemId }),
    );
  }

  /** Enters the signed-in user. */
  async enterGiveaway(ref: GiveawayShowRef, giveawayItemId: string) {
    await changeOnce(
      entrantsOf(ref, giveawayItemId).doc(requireUserId()),
      () => true,
      () =>
        ref.type === 'liveShow'
          ? this.live.liveStreamGiveawayItemApiControllerCreateGiveawayEntrant({ ...ref, giveawayItemId })
          : this.upcoming.upcomingShowGiveawayItemApiControllerCreateGiveawayEntrant({
              ...ref,
              giveawayItemId,
            }),
    );
  }

  async assignGiveawayWinner(
    ref: GiveawayShowRef,
    giveawayItemId: string,
    { winnerId, subtotal, ...terms }: AssignGiveawayWinnerInput,
  ) {
    const request = { ...terms, price: subtotal, winnerIds: [winnerId] };
    await changeOnce(
      entrantsOf(ref, giveawayItemId).doc(winnerId),
      (entrant) => isWinner(transformServerGiveawayEntrant(winnerId, entrant)),
      () =>
        ref.type === 'liveShow'
          ? this.live.liveStreamGiveawayItemApiControllerCreateGiveawayWinner({
              liveStreamId: ref.liveStreamId,
              giveawayItemId,
              liveStreamCreateGiveawayWinnerRequest: request,
            })
          : this.upcoming.upcomingShowGiveawayItemApiControllerCreateGiveawayWinner({
              upcomingShowId: ref.upcomingShowId,
              giveawayItemId,
              upcomingShowCreateGiveawayWinnerRequest: request,
            }),
    );
  }

  private checkEligibility(ref: GiveawayShowRef, giveawayItemId: string, entrantId: string) {
    const entrant = { giveawayItemId, entrantId };
    return ref.type === 'liveShow'
      ? this.live.liveStreamGiveawayItemApiControllerCheckEntrantEligibility({ ...ref, ...entrant })
      : this.upcoming.upcomingShowGiveawayItemApiControllerCheckEntrantEligibility({ ...ref, ...entrant });
  }
}
