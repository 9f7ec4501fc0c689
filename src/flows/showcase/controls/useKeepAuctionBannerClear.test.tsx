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
  ['4 px above', 338, 0],
  ['3 px above', 339, -33],
  ['level with', 380, -74],
  ['overlapping', 390, -84],
  ['3 px below', 423, -117],
  ['4 px below', 424, 0],
])('an auction banner %s the guest’s, at y = %i, is moved by %i', (_where, y, moved) => {
  room.onCurrentAuctionBannerLayout(auctionAt(y));
  room.onTwoWayStreamBannerBelowLayout(guest);
  expectShift(moved);
});

test('the raised auction banner returns to its place while the keyboard is open, and when the guest has left', () => {
  room.onTwoWayStreamBannerBelowLayout(guest);
  room.onCurrentAuctionBannerLayout(auctionAt(390));
  room.onKeyboardDidShow();
  expectShift(0);
  // A bid that arrives while the keyboard pushes the banner up must not change the banner's known position.
  room.onCurrentAuctionBannerLayout(auctionAt(120));
  room.onKeyboardDidHide();
  expectShift(-84);
  room.onTwoWayStreamBannerBelowLayout(undefined);
  expectShift(0);
});
