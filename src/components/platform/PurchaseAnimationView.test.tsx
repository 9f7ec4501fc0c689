import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { getAnimatedStyle } from 'react-native-reanimated';
import { type PurchaseAnimationHandle, PurchaseAnimationView } from './PurchaseAnimationView';

test('a purchase stays in full view until it disappears', () => {
  jest.useFakeTimers();
  const view = createRef<PurchaseAnimationHandle>();
  render(<PurchaseAnimationView ref={view} />);
  act(() => view.current?.animate({ buyerName: 'Ada L.', sellerName: 'Moss & Clay', count: 1 }));
  const opacities = Array.from({ length: 40 }, () => {
    act(() => jest.advanceTimersByTime(100));
    return getAnimatedStyle(screen.getByTestId('purchase')).opacity as number;
  });
  const full = opacities.indexOf(1);
  const gone = opacities.findIndex((opacity, moment) => moment > full && opacity < 1);
  expect(gone - full).toBeGreaterThan(15);
  expect(opacities.at(-1)).toBe(0);
  jest.useRealTimers();
});
