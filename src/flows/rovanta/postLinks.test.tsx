import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { seedMarket } from '@backend/seed';
import { act, fireEvent, render, renderHookAsync, screen, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { Linking } from 'react-native';
import { PostLinkPostType } from '@/api/enums/postLinks';
import type { PostLink } from '@/api/models/postLinks';
import type { Listing } from '@/domain/listing/Listing';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { PreviewCard } from './create/PreviewCard';
import { useInitializeRovantaPostLinkForUpdate } from './form/useInitializeRovantaPostLinkForUpdate';
import { useRovantaPostLinkForm } from './form/useRovantaPostLinkForm';
import { useSaveRovantaPostLink } from './form/useSaveRovantaPostLink';
import { formValuesOf } from './rules/postLinkRequest';
import { kDefaultRovantaImageUrl } from './rules/postLinkUrls';
import { useRovantaList } from './tab/useRovantaList';

const mockLeave = jest.fn();
jest.mock('@/components/buttons/useLeaveScreen', () => ({ useLeaveScreen: () => mockLeave }));
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({}),
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
}));
jest.mock('@/components/modals/askToConfirm', () => ({ askToConfirm: async () => true }));
jest.mock('@/services/errors/showAlert');
jest.mock('@/services/environment', () => {
  process.env.EXPO_PUBLIC_WEB_URL = 'https://app.test';
  return jest.requireActual('@/services/environment');
});
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents } = hub;
seedMarket(hub, { mediaUrl: 'http://localhost/media', now: Date.now() });
const { auth } = provideCloud(openClient(hub));
const RULES = 'postLinkAccounts/cuddlepost/rules';

routeFetchToHub(hub);
const answer = globalThis.fetch;
let isPartnerDown = false;
globalThis.fetch = async (input, init) =>
  isPartnerDown && String(input).startsWith('/post-links')
    ? Response.json({}, { status: 503 })
    : answer(input, init);

const wrapper = ({ children }: PropsWithChildren) => (
  <ObservableResourceHolderProvider namespace="">
    <ServiceFactoryProvider>
      <Suspense>{children}</Suspense>
    </ServiceFactoryProvider>
  </ObservableResourceHolderProvider>
);
const open = async <Result,>(useIt: () => Result) => {
  const { result } = await renderHookAsync(useIt, { wrapper });
  await waitFor(() => expect(result.current).toBeTruthy());
  return result;
};
const alerts = () => jest.mocked(showAlert).mock.calls.map(([title]) => title);

beforeAll(() => auth.signInWithCustomToken(hub.accounts.customToken('cuddlepost')));
beforeEach(() => {
  isPartnerDown = false;
  jest.clearAllMocks();
});

describe('editing a rule', () => {
  const edit = (id: string) =>
    open(() => {
      const { form, imageUrl } = useRovantaPostLinkForm(id);
      useInitializeRovantaPostLinkForUpdate(form);
      return { ...form, imageUrl };
    });

  test.each([
    ["its product's own picture", ['clover.png', kDefaultRovantaImageUrl], undefined],
    ['the default picture', ['clover.png', kDefaultRovantaImageUrl], kDefaultRovantaImageUrl],
    ['an uploaded picture', ['own.png', 'own.png'], 'own.png'],
  ])(
    'with %s shows %j after a change to another product and then to a clip',
    async (_, pictures, imageUrl) => {
      const rule = documents.get(`${RULES}/adopt-barnaby`) as unknown as PostLink;
      const data = { ...rule.messageTemplate?.data, ...(imageUrl && { imageUrl }) };
      documents.set(`${RULES}/changed`, { ...rule, messageTemplate: { ...rule.messageTemplate, data } });
      const form = await edit('changed');
      await waitFor(() => expect(form.current.value.selectedProduct).toBeDefined());
      const selectedProduct = { id: 'clover', defaultImage: 'clover.png' } as Listing;
      const shown: string[] = [];
      for (const destination of ['Product', 'KesClip'] as const) {
        act(() => form.current.updateAll((values) => ({ ...values, destination, selectedProduct })));
        shown.push(form.current.imageUrl);
      }
      expect(shown).toEqual(pictures);
      documents.delete(`${RULES}/changed`);
    },
  );

  test('loads its product and post, and requires another product if the first one was deleted', async () => {
    const form = await edit('adopt-barnaby');
    await waitFor(() => expect(form.current.allValid).toBe(true));
    expect(form.current.value).toMatchObject({
      id: 'adopt-barnaby',
      selectedProduct: { id: 'barnaby-bear' },
      selectedPost: { extId: 'barnaby-bear-new' },
    });

    await act(async () => documents.delete('stores/cuddlepost/publicListings/barnaby-bear'));
    const bereft = await edit('adopt-barnaby');
    await waitFor(() => expect(bereft.current.value.selectedPost).toBeDefined());
    expect(bereft.current.valid.selectedProduct).toMatchObject({ msg: 'Please select a product' });
  });

  test('shows an alert if the rule does not exist, and closes the page when that is dismissed', async () => {
    let confirm = () => {};
    jest.mocked(showAlert).mockReturnValueOnce(new Promise((resolve) => (confirm = resolve)));
    await edit('nothing');
    await waitFor(() => expect(alerts()).toEqual([expect.stringContaining('while loading the post')]));
    expect(mockLeave).not.toHaveBeenCalled();
    await act(async () => confirm());
    expect(mockLeave).toHaveBeenCalledTimes(1);
  });
});

test('the list of rules changes only if the partner’s server has accepted the change', async () => {
  const { createdAt, status, ...stored } = documents.get(`${RULES}/meet-pepper`) ?? {};
  documents.set(`${RULES}/bare`, { ...stored, name: '' });
  documents.set(`${RULES}/binned`, { ...stored, status: 'deleted' });
  const reported = jest.spyOn(AnalyticEvents.default, 'rovantaUpdated');
  const list = await open(useRovantaList);
  const shown = () => list.current.postLinks?.map(({ id, status }) => `${id} ${status}`);
  const atFirst = ['meet-pepper draft', 'adopt-barnaby published', 'bare undefined'];
  await waitFor(() => expect(shown()).toEqual(atFirst));
  const [pepper, , bare] = list.current.postLinks as [PostLink, PostLink, PostLink];

  isPartnerDown = true;
  await act(() => list.current.onToggle(bare));
  await act(() => list.current.onDelete(pepper));
  await act(list.current.refresh);
  expect(shown()).toEqual(atFirst);
  expect(alerts()).toEqual([
    'An error occurred while updating the post. Please try again later!',
    'An error occurred while deleting the post. Please try again later!',
  ]);

  isPartnerDown = false;
  await act(() => list.current.onToggle(bare));
  await act(() => list.current.onDelete(pepper));
  expect(shown()).toEqual(['adopt-barnaby published', 'bare published']);
  expect(documents.get(`${RULES}/bare`)).toMatchObject({ name: '(Unnamed)', status: 'published' });
  expect(reported.mock.calls).toEqual([
    [
      expect.objectContaining({
        id: 'meet-pepper',
        sellerName: 'Cuddle Post',
        destType: 'clip',
        postType: 'next',
      }),
    ],
  ]);
});

test('a lost response neither duplicates a new rule nor keeps a deleted one in the list', async () => {
  const stored = documents.get(`${RULES}/adopt-barnaby`) as unknown as PostLink;
  const saved = { ...stored, extPostId: PostLinkPostType.NextPost, keyword: 'HUG' };
  const { current: save } = await open(useSaveRovantaPostLink);
  const press = (name: string) => save({ ...formValuesOf(saved), name });
  const rules = () =>
    documents.list(RULES, { where: [['keyword', '==', 'HUG']] }).map(({ data }) => data.name);
  loseResponse('/next-post');
  await expect(press('Hug')).rejects.toThrow();
  await press('A hug');
  expect(rules()).toEqual(['A hug']);
  await press('Another hug');
  expect(rules().sort()).toEqual(['A hug', 'Another hug']);

  const list = await open(useRovantaList);
  await waitFor(() => expect(list.current.postLinks).toBeDefined());
  const hugs = () => list.current.postLinks?.filter(({ keyword }) => keyword === 'HUG') ?? [];
  const [lostAnswer, deletedBefore] = hugs() as [PostLink, PostLink];
  loseResponse(lostAnswer.id);
  await act(() => list.current.onDelete(lostAnswer));
  documents.delete(`${RULES}/${deletedBefore.id}`);
  await act(() => list.current.onDelete(deletedBefore));
  expect([hugs(), rules(), alerts()]).toEqual([[], [], []]);
});

test('the button of a message opens web pages, but no URL that could run a script', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  for (const buttonURL of ['javascript:alert(1)', 'https://shop.test/']) {
    render(<PreviewCard imageUri="" description="" buttonText="Buy" buttonURL={buttonURL} />);
    await act(async () => fireEvent.press(screen.getByText('Buy')));
  }
  expect(opened.mock.calls).toEqual([['https://shop.test/']]);
});
