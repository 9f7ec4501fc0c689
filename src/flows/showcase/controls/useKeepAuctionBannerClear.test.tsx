import { render, screen } from '@testing-library/react-native';
import Animated, { getAnimatedStyle } from 'react-native-reanimated';
import { useKeepAuctionBannerClear } from './useKeepAuctionBannerClear';

const guest = { x: 20, y: 380, width: 160, height: 40 };
const auctionAt = (y: number) => ({ x: 20, y, width: 240, height: 38 });

let room: ReturnType<typeof useKeepAuctionBannerClear>;
const Room = () => {
  room = useKeepAuctionBannerClear();
  return <Animated.View testID="auction" style={room.currentAuctionBannerStyle} />;
};
const expectShift = (translateY: number) => {
  jest.advanceTimersByTime(50);
  expect(getAnimatedStyle(screen.getByTestId('auction'))).toMatchObject({ transform: [{ translateY }] });
};

beforeEach(() => {
  jest.useFakeTimers();
  render(<Room />);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['4 above where it would reach the guest’s', 338, 0],
  ['3 above that', 339, -33],
  ['level with the guest’s', 380, -74],
  ['inside the guest’s', 390, -84],
  ['3 below the guest’s', 423, -117],
  ['4 below the guest’s', 424, 0],
])('an auction’s banner that starts %s, at %i, is moved by %i', (_where, y, moved) => {
  room.onCurrentAuctionBannerLayout(auctionAt(y));
  room.onTwoWayStreamBannerBelowLayout(guest);
  expectShift(moved);
});

test('the lifted banner drops back while the keyboard is up, and for good when the guest has left', () => {
  room.onTwoWayStreamBannerBelowLayout(guest);
  room.onCurrentAuctionBannerLayout(auctionAt(390));
  room.onKeyboardDidShow();
  expectShift(0);
  // A bid that arrives meanwhile reports the layout of the raised banner.
  room.onCurrentAuctionBannerLayout(auctionAt(120));
  room.onKeyboardDidHide();
  expectShift(-84);
  room.onTwoWayStreamBannerBelowLayout(undefined);
  expectShift(0);
});
