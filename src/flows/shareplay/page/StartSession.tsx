import { StyleSheet } from 'react-native';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { SharePlayExtraInfo } from '@/domain/shareplay/SharePlayExtraInfo';
import { SharePlayIcon } from '@/flows/shareplay/sharePlayIcons';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { appEnvironment } from '@/services/environment';
import { currentUserId } from '@/services/session/currentUserId';
import { startSession } from '@/services/shareplay/membership';
import { SharePlayBridge } from '@/services/shareplay/SharePlayBridge';
import { useIsSharePlayAvailable } from '@/services/shareplay/useIsSharePlayAvailable';

export const StartSession = () => {
  const { rpx } = useResponsiveContext();
  const presentLogin = usePresentLogin();
  const isAvailable = useIsSharePlayAvailable();
  const { loading, onPromise } = useOnPromise(async () => {
    if (!currentUserId()) await presentLogin();
    const { sessionId, creator } = await startSession();
    if (!isAvailable) return;
    await SharePlayBridge.startActivity(`${screenNameOrNicknameWithInitial(creator)} started a session`, {
      extraInfo: SharePlayExtraInfo.write(sessionId),
      fallbackURL: `${appEnvironment.url}/shareplay?join=${sessionId}`,
    });
    AnalyticEvents.default.sharePlaySessionStart({ sessionId });
  });
  return (
    <>
      <PanelScrollView
        contentContainerStyle={[styles.top, { paddingTop: rpx(150), paddingHorizontal: rpx(20) }]}
      >
        <SharePlayIcon size={rpx(100)} />
        <Typography.Body style={styles.text}>
          SharePlay allows you to browse shows and share products with your friends LIVE!
        </Typography.Body>
      </PanelScrollView>
      <PanelBottomView>
        <Button title="Start SharePlay" loading={loading} onPress={() => onPromise()} />
      </PanelBottomView>
    </>
  );
};

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: 12 },
  text: { textAlign: 'center' },
});
