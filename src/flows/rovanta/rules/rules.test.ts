import type { PostLink } from '@/api/models/postLinks';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import type { Listing } from '@/domain/listing/Listing';
import { validateField } from '@/domain/validators/validateForm';
import { mapCommentFields, type PostLinkValues, postLinkFields } from './postLinkFields';
import { formValuesOf, postLinkRequestOf } from './postLinkRequest';
import {
  buildRovantaPostLinkUrl,
  firstButtonOf,
  getRovantaPostImageUrl,
  kDefaultRovantaImageUrl,
  parseRovantaLinkParams,
} from './postLinkUrls';

jest.mock('@/services/environment', () => {
  process.env.EXPO_PUBLIC_WEB_URL = 'https://app.test';
  return jest.requireActual('@/services/environment');
});

const shirt = { id: 'L1', name: 'Blue Shirt', defaultImage: 'shirt.png' } as Listing;
const clip = { id: 'C1', clipId: 'C1', videoTitle: ' ' } as KesClipVideoInfo;
const filled: PostLinkValues = {
  name: 'Shirts',
  postType: 'next_post',
  destination: 'Product',
  selectedProduct: shirt,
  triggerWord: 'SHIRT,TOP ',
  instagramAccount: 'channel',
  ...mapCommentFields((index) => (index < 3 ? `Reply ${index}` : '')),
  dmResponse: 'Here it is',
  buttonText: 'Buy',
  imageURL: '',
};
const seller = { id: 'U1' };
const common = 'utm_medium=social&utm_source=instagram&utm_term=SHIRT%2CTOP&utm_shop_identifier=U1';

test.each<[string, Partial<PostLinkValues>, string | undefined, object | undefined]>([
  [
    'a link to a product contains its ID and the tracking parameters',
    {},
    `https://app.test/products/U1/L1?utm_content=product&utm_campaign=Blue+Shirt&utm_listing_id=L1&${common}#t=product&uid=U1&id=L1`,
    { t: 'product', uid: 'U1', id: 'L1' },
  ],
  [
    'a link to a clip works without a title',
    { destination: 'KesClip', selectedClip: clip },
    `https://app.test/kesclip_v1/U1/C1?utm_content=kesclip&utm_video_id=C1&${common}#t=clip&uid=U1&id=C1`,
    { t: 'clip', uid: 'U1', id: 'C1' },
  ],
  [
    'a link to another site keeps its query, but not its fragment',
    { destination: 'Other', otherLink: 'https://shop.test/a?size=m#top' },
    `https://shop.test/a?size=m&utm_content=other&${common}#t=link`,
    { t: 'link' },
  ],
  ['there is no link while no clip is selected', { destination: 'KesClip' }, undefined, undefined],
  [
    'there is no link for a text that is not a URL',
    { destination: 'Other', otherLink: 'shop.test' },
    undefined,
    undefined,
  ],
])('%s', (_, changes, link, params) => {
  expect(buildRovantaPostLinkUrl({ ...filled, ...changes }, seller)).toBe(link);
  expect(parseRovantaLinkParams(link)).toEqual(params);
});

test("the link contains the IDs of a partner's product and shop, and an invalid fragment is not parsed", () => {
  const selectedProduct = { ...shirt, quorviaProductId: 7 };
  expect(
    buildRovantaPostLinkUrl({ ...filled, selectedProduct }, { id: 'U1', quorviaShop: { id: 'S' } }),
  ).toMatch(/utm_listing_id=L1&utm_product_id=7&utm_medium=.*&utm_shop_identifier=S#/);
  expect(['https://a.test#t=product&uid=U1', 'nonsense'].map(parseRovantaLinkParams)).toEqual([
    undefined,
    undefined,
  ]);
});

test("a rule that is saved again without changes stays the same, including the seller's own tracking", () => {
  const save = (values: PostLinkValues): PostLink => ({
    ...postLinkRequestOf(values, buildRovantaPostLinkUrl(values, seller)),
    id: 'rule',
  });
  const first = save({ ...filled, destination: 'Other', otherLink: 'https://shop.test/?utm_content=bio' });
  expect(first).toMatchObject({ status: 'published', extPostId: 'next_post', keyword: 'SHIRT,TOP ' });
  expect(first.commentResponses).toHaveLength(10);
  expect(save(formValuesOf({ ...first, status: 'draft' }))).toEqual(first);
  const { url = '' } = firstButtonOf(save({ ...formValuesOf(first), triggerWord: 'HAT' })) ?? {};
  expect(url).toMatch(/\?utm_content=bio&utm_content=other&utm_medium=social&.*&utm_term=HAT&/);
  expect(url).not.toContain('SHIRT');

  const { otherLink = '', ...values } = formValuesOf(first);
  const added = 'utm_campaign=spring&coupon=TEN&t=30s';
  const withAdded = otherLink.replace('utm_content=other', `${added}&$&`);
  // The form contains the whole saved link, which ends with a fragment.
  for (const edited of [otherLink.replace('#', `&${added}#`), `${otherLink}&${added}`])
    expect(firstButtonOf(save({ ...values, otherLink: edited }))?.url).toBe(withAdded);

  const strange = { ...first, destinationType: 'Story', messageTemplate: { data: { buttons: 'Buy' } } };
  expect(formValuesOf(strange as never)).toMatchObject({
    destination: undefined,
    buttonText: '',
    otherLink: '',
  });
});

test.each([
  [
    'of a profile that had not loaded',
    (saved: string) => saved.replace(/&utm_shop_identifier=[^#]*/, ''),
    '',
  ],
  [
    'beside which the seller added some',
    (saved: string) => saved.replace('#', '&utm_content=own#'),
    '?utm_content=own',
  ],
])('a link that is saved again loses the old tracking %s', (_, edit, own) => {
  const save = (otherLink: string, triggerWord: string) =>
    buildRovantaPostLinkUrl({ ...filled, destination: 'Other', otherLink, triggerWord }, seller) ?? '';
  expect(save(edit(save('https://a.test/', 'OLD')), 'HAT')).toBe(save(`https://a.test/${own}`, 'HAT'));
});

test('a link whose tracking the seller has replaced keeps it', () => {
  const save = (otherLink: string) =>
    buildRovantaPostLinkUrl({ ...filled, destination: 'Other', otherLink }, seller);
  expect(save('https://a.test/?utm_source=own#t=link')).toBe(save('https://a.test/?utm_source=own'));
});

test("a rule has its uploaded picture, or else the product's, or else the default one", () => {
  const pictures = [{ imageURL: 'own.png' }, {}, { destination: 'KesClip' } as const].map((changes) =>
    getRovantaPostImageUrl({ ...filled, ...changes }),
  );
  expect(pictures).toEqual(['own.png', 'shirt.png', kDefaultRovantaImageUrl]);
});

test.each<[Partial<PostLinkValues>, string[]]>([
  [{ otherLink: 'left over' }, []],
  [
    { name: ' ', triggerWord: ' ', buttonText: '' },
    ['Rovanta post name is required', 'At least one trigger word is required', 'Button text is required'],
  ],
  [{ comment3: ' ', dmResponse: '' }, ['This field is required', 'This field is required']],
  [{ postType: 'existing_post' }, ['Please select an existing post']],
  [{ selectedProduct: undefined }, ['Please select a product']],
  [{ destination: 'KesClip' }, ['Please select a video clip']],
  [{ destination: 'Other', otherLink: ' ' }, ['Link address is required']],
  [{ destination: 'Other', otherLink: 'shop.test' }, ['Invalid link address']],
])('the form with %j shows the errors %j', (changes, messages) => {
  const values = { ...filled, ...changes };
  const said = Object.entries(postLinkFields()).flatMap(([name, { valid }]) => {
    const result = validateField(valid as never, values[name as keyof PostLinkValues], values);
    return result.type === 'invalid' ? [result.msg] : [];
  });
  expect(said).toEqual(messages);
});
