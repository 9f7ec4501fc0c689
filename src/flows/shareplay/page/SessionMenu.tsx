import { MoreIcon } from '@/components/icons/MoreIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { endSession, leaveSession } from '@/services/shareplay/membership';
import { SharePlayBridge } from '@/services/shareplay/SharePlayBridge';

export const SessionMenu = ({ sessionId }: { sessionId: string }) => {
  const { rpx } = useResponsiveContext();
  const closePage = useSafeNavBack({ fallbackToHome: true });
  const quit = (write: (sessionId: string) => Promise<void>, notifyPlatform: () => void) => () =>
    withConfirmation(() => {
      closePage();
      write(sessionId).then(notifyPlatform, onErrorAlert);
    });
  const leave = quit(leaveSession, SharePlayBridge.leaveSession);
  const end = quit(endSession, SharePlayBridge.endSession);
  return (
    <AppHoldItem
      presentOnPress
      hitSlop={10}
      menuSize={{ height: rpx(88) }}
      component={({ close }) => (
        <AppMenu>
          <AppMenu.Item isFirst title="Leave Session" onPress={() => close(leave)} />
          <AppMenu.Item
            title="End Session for All"
            textStyle={{ color: Colors.Red }}
            onPress={() => close(end)}
          />
        </AppMenu>
      )}
    >
      <MoreIcon role="img" aria-label="Session menu" fill={Colors.Black} style={{ margin: rpx(10) }} />
    </AppHoldItem>
  );
};
