import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, StyleSheet } from 'react-native';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { Typography } from '@/components/look/Typography';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';
import { shouldDisplayAuction } from '@/domain/auction/shouldDisplayAuction';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';

/** iOS has no live regions, so changes must be announced explicitly. */
const useSayOnIphones = (announcement: string | undefined) => {
  const isInView = useIsFocused();
  const last = useRef(announcement);
  useEffect(() => {
    if (announcement === last.current) return;
    last.current = announcement;
    if (Platform.OS === 'ios' && isInView && announcement)
      AccessibilityInfo.announceForAccessibilityWithOptions(announcement, { queue: true });
  }, [announcement, isInView]);
};

const BidAnnouncement = ({ bidPrice, user }: Partial<AuctionBid>) => {
  const announcement =
    user && `Top bid ${priceFormatter.format(bidPrice)} by ${screenNameOrNicknameWithInitial(user)}`;
  useSayOnIphones(announcement);
  return (
    Platform.OS !== 'ios' && (
      // React Native's texts ignore `aria-live`: Android needs `accessibilityLiveRegion`.
      <Typography.Text aria-live="polite" accessibilityLiveRegion="polite" style={styles.unseen}>
        {announcement}
      </Typography.Text>
    )
  );
};

/**
 * Makes screen readers announce each new top bid. They ignore changes within the banner, because it is a button with a
 * label, and on Android also changes beneath a sheet.
 */
export const SpokenBid = () => {
  const { auction, currentBid, expired } = useAuctionMoment();
  const isShown = shouldDisplayAuction(auction, currentBid, expired, useIsHost());
  const isBeside = useIsShowCaseNotVisible();
  // Nothing is announced on mount: a user who enters later hears only newer bids.
  return isShown && !isBeside && <BidAnnouncement {...currentBid} />;
};

const styles = StyleSheet.create({
  // With an opacity of 0 it wouldn't be read out either.
  unseen: { position: 'absolute', top: 0, width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
