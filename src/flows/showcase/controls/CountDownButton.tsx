import { View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useCountDown } from '@/components/countdown/useCountDown';
import { useRemainingTime } from '@/components/countdown/useRemainingTime';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { ShowTimer } from '@/domain/show/ShowTimer';
import { showInfo } from '@/domain/show/showInfo';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { RectangleCountDown } from './RectangleCountDown';

/** The show's timer. For the host, a press on its name and time opens the timer's page. */
export const CountDownButton = ({ timer }: { timer: ShowTimer }) => {
  const { rpx } = useResponsiveContext();
  const { actions } = useShowCaseContext();
  const host = showInfo(useCurrentShow()).sourceLiveStream?.primary.userId;
  const userId = useCurrentUserId();
  const isHost = host !== undefined && host === userId;
  const [remaining, settings] = useCountDown({ dateTimetimer: timer });
  if (useRemainingTime(remaining) <= 0) return null;
  return (
    <View style={{ marginTop: rpx(10) }}>
      <RectangleCountDown
        title={timer.name}
        timerSettings={settings}
        remainingTimeInSeconds={remaining}
        size={{ width: rpx(170), height: rpx(50) }}
        padding={rpx(3)}
        borderWidth={rpx(1)}
        circleWidth={rpx(4)}
        onPress={isHost ? () => actions.current?.present('_timerViewer') : undefined}
      />
    </View>
  );
};
