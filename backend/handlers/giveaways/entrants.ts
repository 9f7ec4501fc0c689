import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { requireWelcome } from '@backend/handlers/profiles/storeBlocks';
import { requireAdmission } from '@backend/handlers/shows/admissions';
import { findAnyShow } from '@backend/handlers/shows/hosting';
import { requireUnfinished } from '@backend/handlers/shows/liveStreams';
import type { Documents } from '@backend/market';
import { errorInfo, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Call, Handlers } from '@backend/rest/router';
import type { GiveawayCriteria } from '@/api/enums/shows';
import { ErrorReasons } from '@/api/errors';
import { isOpenForEntries } from '@/domain/giveaway/giveawayStates';
import type { ShowComment } from '@/domain/show/ShowComment';
import { Timestamp } from '@/wire/values';
import { announceStep, findGiveaway, type Giveaway } from './giveawaySteps';
import { type GiveawayParams, showOf } from './showParams';

/** For each condition, the type of comment that fulfils it, and the message for a user who has posted none. */
const proofs: Record<GiveawayCriteria, { type: ShowComment['type']; demand: string }> = {
  ShareToEnter: { type: 'share', demand: 'Share this giveaway to enter it.' },
  CommentToEnter: { type: 'comment', demand: 'Say something in this show to enter the giveaway.' },
};

const checkCriteria = (documents: Documents, { show, criteria }: Giveaway, userId: string) => {
  for (const criteriaType of criteria ?? []) {
    const { type, demand } = proofs[criteriaType];
    const [proof] = documents.list(`${show}/comments`, {
      where: [
        ['userId', '==', userId],
        ['type', '==', type],
      ],
    });
    if (!proof)
      refuse(
        'FAILED_PRECONDITION',
        demand,
        errorInfo(ErrorReasons.GIVEAWAY_CRITERIA_FAILED_ERROR, { criteriaType }),
      );
  }
};

const checkEligibility = ({
  params,
  me,
  market: { documents },
}: Call<GiveawayParams & { entrantId: string }>) => {
  const { uid } = requireUser(me, params.entrantId);
  checkCriteria(documents, findGiveaway(documents, showOf(params), params.giveawayItemId), uid);
};

const enter = ({ params, me, market }: Call<GiveawayParams>) => {
  const { documents } = market;
  const { uid } = requireUser(me);
  const giveaway = findGiveaway(documents, showOf(params), params.giveawayItemId);
  const { show, path, sellerId, totalEntrants } = giveaway;
  if (uid === sellerId) refuse('PERMISSION_DENIED', 'You can not enter your own giveaway.');
  requireWelcome(documents, sellerId, me);
  if (documents.has(`${show}/blocked/${uid}`)) refuse('PERMISSION_DENIED', 'The seller has blocked you.');
  if ('liveStreamId' in params) requireAdmission(documents, params.liveStreamId, me);
  requireUnfinished(findAnyShow(documents, show));
  if (!isOpenForEntries(giveaway)) refuse('FAILED_PRECONDITION', 'This giveaway takes no more entries.');
  const entrant = `${path}/entrants/${uid}`;
  if (documents.has(entrant)) refuse('ALREADY_EXISTS', 'You have entered this giveaway already.');
  checkCriteria(documents, giveaway, uid);

  documents.set(entrant, {
    profile: profileCopy(documents, uid),
    joinedAt: Timestamp.now(),
    isWinner: false,
  });
  documents.update(path, { totalEntrants: totalEntrants + 1 });
  announceStep(market, giveaway, 'userJoined', uid);
};

/** The viewers' side of a giveaway. */
export const entrantHandlers: Handlers = {
  liveStreamGiveawayItemApiControllerCheckEntrantEligibility: checkEligibility,
  upcomingShowGiveawayItemApiControllerCheckEntrantEligibility: checkEligibility,

  liveStreamGiveawayItemApiControllerCreateGiveawayEntrant: enter,
  upcomingShowGiveawayItemApiControllerCreateGiveawayEntrant: enter,
};
