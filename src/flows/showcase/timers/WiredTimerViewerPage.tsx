import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { CountDownText } from '@/components/countdown/CountDownText';
import { getDuration } from '@/components/countdown/getDuration';
import { isLowWindow } from '@/components/layout/layoutRules';
import { useWindowRule } from '@/components/layout/useWindowRule';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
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

/** The show's running timer, which its seller can remove. */
const WiredTimerViewerPage = () => {
  const show = useCurrentShow();
  const timer = useTimerData();
  const { showTimerService } = useServiceFactory();
  const finish = useFinishPurchaseFlow();
  const isLow = useWindowRule(isLowWindow);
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
      <PanelScrollView style={styles.page} contentContainerStyle={[styles.timer, isLow && styles.close]}>
        <Typography.Title level={2} align="center">
          {timer?.name}
        </Typography.Title>
        {timer && <TimeLeft key={timer.id} timer={timer} />}
      </PanelScrollView>
      <PanelBottomView style={[styles.buttons, isLow && styles.row]}>
        {isSeller && (
          <Button
            title="Remove"
            style={isLow && styles.half}
            backgroundColor={Colors.Gray6}
            loading={remove.loading}
            onPress={remove.onPromise}
          />
        )}
        <Button title="Done" style={isLow && styles.half} onPress={finish} />
        {/* The previous page had its "Save" button here. */}
        <SecondPressGuard />
      </PanelBottomView>
    </View>
  );
};
export default WiredTimerViewerPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  timer: { alignItems: 'center', gap: 20, paddingTop: 40, paddingHorizontal: 20 },
  close: { gap: 8, paddingTop: 0 },
  box: { width: 220, height: 84, borderRadius: 16, backgroundColor: Colors.Black },
  buttons: { gap: 10 },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
