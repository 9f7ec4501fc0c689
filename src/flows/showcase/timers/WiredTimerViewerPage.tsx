import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { CountDownText } from '@/components/countdown/CountDownText';
import { getDuration } from '@/components/countdown/getDuration';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import type { ShowTimer } from '@/domain/show/ShowTimer';
import { showInfo } from '@/domain/show/showInfo';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useTimerData } from './useTimerData';

const secondsLeft = ({ maxDate }: ShowTimer) => Math.max(0, (maxDate.toMillis() - Date.now()) / 1000);

const TimeLeft = ({ timer }: { timer: ShowTimer }) => {
  const [left, setLeft] = useState(() => secondsLeft(timer));
  useEffect(() => {
    const ticking = setInterval(() => {
      const seconds = secondsLeft(timer);
      setLeft(seconds);
      if (!seconds) clearInterval(ticking);
    }, 1000);
    return () => clearInterval(ticking);
  }, [timer]);
  return (
    <View style={styles.box}>
      <CountDownText duration={getDuration(left)} />
    </View>
  );
};

/** The show's running timer; its seller can take it away. */
const WiredTimerViewerPage = () => {
  const show = useCurrentShow();
  const timer = useTimerData();
  const { showTimerService } = useServiceFactory();
  const finish = useFinishPurchaseFlow();
  const { identifier, seller } = showInfo(show);
  const isSeller = useCurrentUserId() === seller?.id;
  const remove = useOnPromise(async () => {
    if (!timer) return;
    const timerId = timer.id;
    await (show.type === 'liveShow'
      ? showTimerService.showTimerApiControllerRemoveLiveStreamTimer({ liveStreamId: identifier, timerId })
      : showTimerService.showTimerApiControllerRemoveUpcomingShowTimer({
          upcomingShowId: identifier,
          timerId,
        }));
    finish();
  });
  return (
    <View style={styles.page}>
      <Center style={styles.timer}>
        <Typography.Title level={2} align="center">
          {timer?.name}
        </Typography.Title>
        {timer && <TimeLeft key={timer.id} timer={timer} />}
      </Center>
      <PanelBottomView style={styles.buttons}>
        {isSeller && (
          <Button
            title="Remove"
            backgroundColor={Colors.Gray6}
            loading={remove.loading}
            onPress={remove.onPromise}
          />
        )}
        <Button title="Done" onPress={finish} />
      </PanelBottomView>
    </View>
  );
};
export default WiredTimerViewerPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  timer: { gap: 20, paddingTop: 48, paddingHorizontal: 20, marginBottom: 'auto' },
  box: { width: 220, height: 84, borderRadius: 16, backgroundColor: Colors.Black },
  buttons: { gap: 10 },
});
