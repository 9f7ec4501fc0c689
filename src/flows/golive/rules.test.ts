import { ShippingMode } from '@/api/enums/shippingMethods';
import { ProfileUserType } from '@/domain/enums/users';
import { createLiveStreamRequest, type GoLiveValues } from './preview/createLiveStreamRequest';
import { getShowModeInfo, getSupportedShowModes, ShowMode } from './showMode/ShowMode';
import {
  type DescriptionValues,
  showModeDescriptionAsSegments,
} from './showMode/showModeDescriptionAsSegments';

const text = (words: string) => ({ type: 'static', text: words });
const pickup = (words: string) => ({ type: 'placeholder', name: 'pickupAddress', text: words });

/* biome-ignore-start lint/suspicious/noTemplateCurlyInString: the rule under test */
test.each<[string, DescriptionValues | undefined, object[]]>([
  ['Only by mail.', undefined, [text('Only by mail.')]],
  ['Come to ${pickupAddress}', { pickupAddress: '1 Row' }, [text('Come to '), pickup('1 Row'), text('')]],
  ['${pickupAddress}!', { pickupAddress: '' }, [text(''), pickup('__pickupAddress__'), text('!')]],
  [
    '${pickupAddress}',
    { pickupAddress: { type: 'static', text: 'none' } },
    [text(''), text('none'), text('')],
  ],
  [
    '${pickupAddress}${pickupAddress}',
    { pickupAddress: 'a' },
    [text(''), pickup('a'), text(''), pickup('a'), text('')],
  ],
])('the description "%s" with the values %j is split into segments', (description, values, pieces) => {
  expect(showModeDescriptionAsSegments(description, values)).toEqual(pieces);
});

/* biome-ignore-end lint/suspicious/noTemplateCurlyInString: the rule under test */

test('pickup modes need the pickup feature, and changing a mode’s info does not affect other callers', () => {
  expect(getSupportedShowModes(false)).toEqual([ShowMode.Shipping]);
  expect(getSupportedShowModes(true)).toEqual([ShowMode.Shipping, ShowMode.ShippingPickup, ShowMode.Pickup]);
  getShowModeInfo(ShowMode.Pickup).title = 'Mine';
  expect(getShowModeInfo(ShowMode.Pickup).title).toBe('Pickup');
});

const values: GoLiveValues = {
  title: 'Bears',
  practiceMode: false,
  upcomingShow: undefined,
  event: [],
  showMode: ShowMode.ShippingPickup,
  isNftGated: false,
  isPatreonGated: false,
};
const { verifiedSeller, seller } = ProfileUserType;
test.each([
  ['everybody', verifiedSeller, {}, { permission: 'all' }],
  ['followers', seller, {}, { permission: 'follower' }],
  ['anyone with the link', verifiedSeller, { practiceMode: true }, { permission: 'no-one' }],
  [
    'everybody, with shipping only',
    verifiedSeller,
    { showMode: ShowMode.Shipping },
    { shippingMode: [ShippingMode.Shipping], addressId: 'attic' },
  ],
])('a show is for %s', (_, userType, change, expected) => {
  const host = { userType, device: 'camera', versionTag: '1', addressId: 'attic' };
  expect(createLiveStreamRequest({ ...values, ...change }, host)).toMatchObject({
    title: 'Bears',
    device: 'camera',
    shippingMode: ['shipping', 'pickup'],
    ...expected,
  });
});
