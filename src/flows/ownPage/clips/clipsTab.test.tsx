import { fireEvent, render, screen } from '@testing-library/react-native';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import StorefrontClipsTabContent from './StorefrontClipsTabContent';

jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => 'mia' }));
jest.mock('@/services/analytics/usePageViewTracking', () => ({ usePageViewTracking: () => {} }));
jest.mock('@/services/publicConfig/useIsKesClipsFeatureEnabled', () => ({
  useIsKesClipsFeatureEnabled: () => true,
}));
jest.mock('./storefrontVideoLists', () => ({ StorefrontKesClipList: 'ClipList' }));

test('the clip list stays mounted when its size becomes zero, as it does under the camera in a browser', () => {
  render(<StorefrontClipsTabContent />);
  const measure = (width: number, height: number) =>
    fireEvent(screen.UNSAFE_getByType(LayoutMeasurer).children[0] as never, 'layout', {
      nativeEvent: { layout: { width, height } },
    });
  const lists = () => screen.UNSAFE_queryAllByProps({ uid: 'mia' });
  expect(lists()).toHaveLength(0);
  measure(850, 600);
  measure(0, 0);
  expect(lists()).toHaveLength(1);
});
