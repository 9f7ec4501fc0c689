import { firstLetterOrEmoji } from './firstLetterOrEmoji';
import { fullDisplayName } from './fullDisplayName';
import { isActiveSeller } from './isActiveSeller';
import { isCreatorProfile } from './isCreatorProfile';
import { isProfileValid } from './isProfileValid';
import { nicknameWithInitial } from './nicknameWithInitial';
import { profileDisplayTextForAvatarFallback } from './profileDisplayTextForAvatarFallback';
import { screenNameOrNicknameWithInitial } from './screenNameOrNicknameWithInitial';

const ann = { firstName: 'Ann', lastName: 'Lee' };
const shop = { ...ann, storeFrontName: "Ann's Shop" };
const generated = { ...ann, username: 'kvruser_81hf' };

test.each([
  [nicknameWithInitial(ann), 'Ann L.'],
  [nicknameWithInitial(ann, { noTrailingDot: true }), 'Ann L'],
  [nicknameWithInitial(ann, { suffix: '!' }), 'Ann L.!'],
  [nicknameWithInitial(shop, { suffix: '!' }), "Ann's Shop"],
  [nicknameWithInitial(shop, { noStoreFrontName: true }), 'Ann L.'],
  [nicknameWithInitial({ firstName: 'Ann' }), 'Ann'],
  [nicknameWithInitial({ firstName: 'Ann', lastName: '🦊fox' }), 'Ann 🦊.'],
  [screenNameOrNicknameWithInitial(generated), 'Ann L.'],
  [screenNameOrNicknameWithInitial(generated, { ignoreSpecialUsername: false }), 'kvruser_81hf'],
  [screenNameOrNicknameWithInitial({ ...shop, username: 'annie' }), "Ann's Shop"],
  [screenNameOrNicknameWithInitial({ ...shop, username: 'annie' }, { preferUsername: true }), 'annie'],
  [fullDisplayName(ann), 'Ann Lee'],
  [fullDisplayName(null), 'Kvr User'],
  [profileDisplayTextForAvatarFallback(ann), 'AL'],
  [profileDisplayTextForAvatarFallback({ firstName: 'Ann' }), 'A'],
  [profileDisplayTextForAvatarFallback(undefined), ''],
  [firstLetterOrEmoji(''), ''],
])('a profile is displayed as %p', (name, expected) => {
  expect(name).toBe(expected);
});

test('active sellers, creators and complete profiles are recognised', () => {
  const seller = {
    id: 'ann',
    userType: 'seller',
    storeType: 'Creator',
    badges: { activeSeller: true },
  } as const;
  expect([isActiveSeller(seller), isActiveSeller({ ...seller, userType: 'normal' })]).toEqual([true, false]);
  const former = { ...seller, userType: 'formerSeller' as 'normal', storeFrontName: 'Old Sneakers' };
  expect(isActiveSeller(former)).toBe(false);
  expect([isCreatorProfile(seller), isCreatorProfile(null)]).toEqual([true, false]);
  expect([
    isProfileValid({ id: 'ann', ...ann, avatar: 'a.png' }),
    isProfileValid({ id: 'ann', ...ann }),
  ]).toEqual([true, false]);
});
