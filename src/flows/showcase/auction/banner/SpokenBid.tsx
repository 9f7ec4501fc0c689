import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, StyleSheet } from 'react-native';
import { Typography } from '@/components/look/Typography';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';

/** iPhones follow no live regions. */
const useSayOnIphones = (news: string | undefined) => {
  const isBeside = useIsShowCaseNotVisible();
  const isInView = useIsFocused() && !isBeside;
  const last = useRef(news);
  useEffect(() => {
    if (news === last.current) return;
    last.current = news;
    if (Platform.OS === 'ios' && isInView && news)
      AccessibilityInfo.announceForAccessibilityWithOptions(news, { queue: true });
  }, [news, isInView]);
};

/** Screen readers read out each new top bid from here: within the banner, a button with a name, they hear no change. */
export const SpokenBid = ({ bidPrice, user }: Partial<AuctionBid>) => {
  const news =
    user && `Top bid ${priceFormatter.format(bidPrice)} by ${screenNameOrNicknameWithInitial(user)}`;
  useSayOnIphones(news);
  return (
    // On phones a text leaves out `aria-live`.
    <Typography.Text aria-live="polite" accessibilityLiveRegion="polite" style={styles.unseen}>
      {news}
    </Typography.Text>
  );
};

const styles = StyleSheet.create({
  // Without opacity it would not be read out, either.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
