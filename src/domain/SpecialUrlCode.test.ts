import { DecodedSpecialUrlCode, SpecialUrlCode } from './SpecialUrlCode';

const kinds = [
  ['isLiveShow', SpecialUrlCode.liveShow('x1'), { type: 'liveShow', liveShowId: 'x1' }],
  ['isUpcomingShow', SpecialUrlCode.upcomingShow('x1'), { type: 'upcomingShow', upcomingShowId: 'x1' }],
  ['isReplay', SpecialUrlCode.replay('x1'), { type: 'replay', liveShowId: 'x1' }],
  ['isEvent', SpecialUrlCode.event('x1'), { type: 'event', eventId: 'x1' }],
  ['isPromotion', SpecialUrlCode.promotion('x1'), { type: 'promotion', promotionId: 'x1' }],
  ['isProfile', SpecialUrlCode.profile('x1'), { type: 'profile', profileId: 'x1' }],
  ['isReview', SpecialUrlCode.review('x1'), undefined],
] as const;

test.each(kinds)(
  'a URL code for which %s is true matches no other kind, and can be decoded',
  (ownTest, code, decoded) => {
    expect(kinds.map(([name]) => name).filter((name) => SpecialUrlCode[name](code))).toEqual([ownTest]);
    expect(SpecialUrlCode.isMatch(code)).toBe(true);
    expect(SpecialUrlCode.isCurrentShowSpecialUrlCode(code)).toBe(Boolean(decoded));
    if (decoded) expect(DecodedSpecialUrlCode.decodeCurrentShowSpecialUrlCode(code)).toEqual(decoded);
  },
);

test('special URL codes are reserved in upper and lower case, and other codes stay available to sellers', () => {
  const isReserved = (code: string) =>
    kinds.some(([name]) => SpecialUrlCode[name](code, true) || SpecialUrlCode[name](`${code}_`, true));
  expect(
    ['u', 'U_Turn', 'live_show', 'Live_Show_Outlet', 'review'].filter((code) => !isReserved(code)),
  ).toEqual([]);
  for (const free of ['ulrike', 'live_music', 'upcoming', 'reviews', 'u.turn']) {
    expect(isReserved(free)).toBe(false);
    expect(SpecialUrlCode.isMatch(free)).toBe(false);
  }
});

test('the URL code of a profile keeps its format, which push messages rely on', () => {
  expect(SpecialUrlCode.profile('abc')).toBe('u_abc');
  expect(SpecialUrlCode.isProfile('u_')).toBe(false);
  expect(SpecialUrlCode.isProfile('u_a/b')).toBe(false);
});

test('a URL code marked as reel-only differs from the original, and can be converted back', () => {
  const marked = SpecialUrlCode.urlCodeWithReelOnly('alice');
  expect(marked).not.toBe('alice');
  expect([marked, 'alice'].map(SpecialUrlCode.isUrlCodeWithReelOnly)).toEqual([true, false]);
  expect([marked, 'alice'].map(SpecialUrlCode.urlCodeWithReelOnlyRemoved)).toEqual(['alice', 'alice']);
});
