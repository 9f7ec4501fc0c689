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

/** iPhones follow no live regions. */
const useSayOnIphones = (news: string | undefined) => {
  const isInView = useIsFocused();
  const last = useRef(news);
  useEffect(() => {
    if (news === last.current) return;
    last.current = news;
    if (Platform.OS === 'ios' && isInView && news)
      AccessibilityInfo.announceForAccessibilityWithOptions(news, { queue: true });
  }, [news, isInView]);
};

const News = ({ bidPrice, user }: Partial<AuctionBid>) => {
  const news =
    user && `Top bid ${priceFormatter.format(bidPrice)} by ${screenNameOrNicknameWithInitial(user)}`;
  useSayOnIphones(news);
  return (
    Platform.OS !== 'ios' && (
      // On phones a text leaves out `aria-live`.
      <Typography.Text aria-live="polite" accessibilityLiveRegion="polite" style={styles.unseen}>
        {news}
      </Typography.Text>
    )
  );
};

/**
 * Screen readers read out each new top bid from here: within the banner, a button with a name, they hear no change, and
 * Androids none beneath a sheet.
 */
export const SpokenBid = () => {
  const { auction, currentBid, expired } = useAuctionMoment();
  const isShown = shouldDisplayAuction(auction, currentBid, expired, useIsHost());
  const isBeside = useIsShowCaseNotVisible();
  // Whoever comes in later hears only what is new.
  return isShown && !isBeside && <News {...currentBid} />;
};

const styles = StyleSheet.create({
  // Without opacity it would not be read out, either.
  unseen: { position: 'absolute', top: 0, width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
