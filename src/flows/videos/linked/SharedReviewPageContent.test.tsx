import { render } from '@testing-library/react-native';
import { provideCloud } from '@/services/cloud';
import SharedReviewPageContent from './SharedReviewPageContent';

let mockLoad: () => Promise<unknown>;
jest.mock('./LinkedVideo', () => ({
  LinkedVideo: ({ load }: { load: typeof mockLoad }) => {
    mockLoad = load;
    return null;
  },
}));

test('a review that was deleted after this phone had cached it does not play', async () => {
  const snapshot = (available: boolean, fromCache: boolean) => ({
    exists: true,
    data: () => ({ available, purpose: 'review' }),
    metadata: { fromCache },
  });
  const onSnapshot = (next: (found: object) => void) => {
    next(snapshot(true, true));
    next(snapshot(false, false));
    return () => {};
  };
  const collection = () => ({ doc: () => ({ onSnapshot }) });
  provideCloud({ firestore: () => ({ collection }) } as never);
  render(<SharedReviewPageContent id="praise" />);
  await expect(mockLoad()).rejects.toThrow('does not exist or has been deleted permanently');
});
