import { StyleSheet } from 'react-native';
import { Typography } from '@/components/look/Typography';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';

/** Screen readers read out each new top bid from here: within the banner, a button with a name, they hear no change. */
export const SpokenBid = ({ bidPrice, user }: Partial<AuctionBid>) => (
  <Typography.Text aria-live="polite" accessibilityLiveRegion="polite" style={styles.unseen}>
    {user && `Top bid ${priceFormatter.format(bidPrice)} by ${screenNameOrNicknameWithInitial(user)}`}
  </Typography.Text>
);

const styles = StyleSheet.create({
  // Without opacity it would not be read out, either.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
