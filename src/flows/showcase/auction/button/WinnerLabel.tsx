import { StyleSheet } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { AuctionActionButton } from './AuctionActionButton';

interface WinnerLabelProps {
  bid: AuctionBid;
  /** The bid button's visibility: the label fades in as the button fades out. */
  visibility: SharedValue<number>;
  onPress?: () => void;
}

/** Lies under the bid button, and replaces it once the auction has a winner. */
export const WinnerLabel = ({ bid, visibility, onPress }: WinnerLabelProps) => {
  const risen = useAnimatedStyle(() => ({
    opacity: 1 - visibility.value,
    transform: [{ translateY: 20 * visibility.value }],
  }));
  return (
    <AuctionActionButton
      text={`${bid.user ? screenNameOrNicknameWithInitial(bid.user) : ''} wins`}
      disabled
      isNotice
      noRestWhenDisabled
      onPressWhenDisabled={onPress}
      style={StyleSheet.absoluteFill}
      animatedStyle={risen}
    />
  );
};
