/** Reserved: a seller's own code can't begin with these. Long prefixes exclude fewer names that stores might want. */
const prefixes = {
  liveShow: 'live_show_',
  upcomingShow: 'upcoming_show_',
  replay: 'show_replay_',
  event: 'show_event_',
  promotion: 'show_promotion_',
  profile: 'u_',
  review: 'review/',
} as const;
type Kind = keyof typeof prefixes;

const REEL_ONLY = '#reel-only';

const build = (kind: Kind) => (id: string) => prefixes[kind] + id;
const idIn = (kind: Kind, code: string) => code.slice(prefixes[kind].length);

/**
 * Set `beginningIsEnough` to check a seller's new code: the prefix alone makes it reserved, even in capitals, because
 * such codes are stored in lower case.
 */
const test =
  (kind: Kind) =>
  (text: string, beginningIsEnough = false): boolean =>
    beginningIsEnough
      ? text.toLowerCase().startsWith(prefixes[kind].replace('/', '_'))
      : text.startsWith(prefixes[kind]) && /^[^/]+$/.test(idIn(kind, text));

const tests = {
  isLiveShow: test('liveShow'),
  isUpcomingShow: test('upcomingShow'),
  isReplay: test('replay'),
  isEvent: test('event'),
  isPromotion: test('promotion'),
  isProfile: test('profile'),
  isReview: test('review'),
};

const isMatch = (text: string) => Object.values(tests).some((isOfKind) => isOfKind(text));

/** URL codes made from ids, for shows, profiles, reviews and clips that have no code of their own. */
export const SpecialUrlCode = {
  liveShow: build('liveShow'),
  upcomingShow: build('upcomingShow'),
  replay: build('replay'),
  event: build('event'),
  promotion: build('promotion'),
  profile: build('profile'),
  review: build('review'),
  kesclipV1: (sellerId: string, clipId: string) => `kesclip_v1/${sellerId}/${clipId}`,

  ...tests,
  isMatch,
  isCurrentShowSpecialUrlCode: (text: string) => isMatch(text) && !tests.isReview(text),

  urlCodeWithReelOnly: (code: string) => code + REEL_ONLY,
  isUrlCodeWithReelOnly: (code: string) => code.endsWith(REEL_ONLY),
  urlCodeWithReelOnlyRemoved: (code: string) =>
    code.endsWith(REEL_ONLY) ? code.slice(0, -REEL_ONLY.length) : code,
};

export type DecodedShowCode =
  | { type: 'liveShow'; liveShowId: string }
  | { type: 'upcomingShow'; upcomingShowId: string }
  | { type: 'replay'; liveShowId: string }
  | { type: 'event'; eventId: string }
  | { type: 'promotion'; promotionId: string }
  | { type: 'profile'; profileId: string };

const decodeLiveShow = (code: string) => ({ liveShowId: idIn('liveShow', code) });
const decodeEvent = (code: string) => ({ eventId: idIn('event', code) });
const decodeProfile = (code: string) => ({ profileId: idIn('profile', code) });

/** Each function expects a code that has passed the test for its kind. */
export const DecodedSpecialUrlCode = {
  decodeLiveShow,
  decodeEvent,
  decodeProfile,
  decodeCurrentShowSpecialUrlCode: (code: string): DecodedShowCode => {
    if (tests.isLiveShow(code)) return { type: 'liveShow', ...decodeLiveShow(code) };
    if (tests.isUpcomingShow(code))
      return { type: 'upcomingShow', upcomingShowId: idIn('upcomingShow', code) };
    if (tests.isReplay(code)) return { type: 'replay', liveShowId: idIn('replay', code) };
    if (tests.isEvent(code)) return { type: 'event', ...decodeEvent(code) };
    if (tests.isPromotion(code)) return { type: 'promotion', promotionId: idIn('promotion', code) };
    if (tests.isProfile(code)) return { type: 'profile', ...decodeProfile(code) };
    throw new Error(`"${code}" is not the code of a show`);
  },
};
