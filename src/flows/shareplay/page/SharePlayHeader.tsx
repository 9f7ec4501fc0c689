import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { SharePlayIcon, WaveIcon } from '@/flows/shareplay/sharePlayIcons';
import { showFacts } from '@/flows/shareplay/showFacts';
import { GetWaivedPopup } from '@/flows/shareplay/waves/GetWaivedPopup';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useCurrentSharePlaySession } from '@/services/shareplay/currentSharePlaySession$';
import { sharePlayViewed } from '@/services/shareplay/membership';

const WaiveOverButton = ({ from }: { from: CurrentShow }) => {
  const sessionId = useCurrentSharePlaySession()?.id;
  const profile = useCurrentUserProfile();
  const { loading, onPromise } = useOnPromise(async () => {
    if (!sessionId || !profile) return;
    await sharePlayViewed(from, profile, sessionId, true);
    AnalyticEvents.default.sharePlayWaveoverPress({ sessionId, ...showFacts(from) });
  });
  if (!sessionId || !profile) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={loading}
      onPress={() => onPromise()}
      style={styles.wave}
    >
      {loading ? <ActivityIndicator size={18} color={Colors.White} /> : <WaveIcon fill={Colors.White} />}
      <Typography.Label bold color={Colors.White}>
        Wave
      </Typography.Label>
    </TouchableOpacity>
  );
};

/**
 * `from` is the show in which the page was opened. Without it, there is no "Wave" button to invite the other members to
 * that show.
 */
export const SharePlayHeader = ({ from }: { from?: CurrentShow }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { height: rpx(53), paddingRight: rpx(10) }]}>
      <Typography.H2 role="heading" lineHeight={rpx(50)} style={styles.title}>
        SharePlay
      </Typography.H2>
      <Center style={{ width: rpx(50), height: rpx(50) }}>
        <SharePlayIcon size={rpx(29)} />
        <GetWaivedPopup bt />
      </Center>
      {from && <WaiveOverButton from={from} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { zIndex: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { position: 'absolute', left: 0, right: 0, textAlign: 'center' },
  wave: {
    width: 94,
    height: 36,
    borderRadius: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: Colors.Purple,
  },
});
