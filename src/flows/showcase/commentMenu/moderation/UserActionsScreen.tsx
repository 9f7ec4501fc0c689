import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoading } from '@/components/actions/useLoading';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useActionMenu } from '@/flows/showcase/commentMenu/ActionMenuContext';
import type { UserActionsParams } from '@/flows/showcase/commentMenu/ActionMenuParamList';
import { BlockIcon, MuteIcon } from '@/flows/showcase/commentMenu/icons';
import { Entrance } from '@/flows/showcase/comments/Entrance';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { ActionView, MUTED_RED } from './ActionView';
import { useBlockUserAction } from './useBlockUserAction';
import { useMuteUserAction } from './useMuteUserAction';

const debug = makeDebug('showcase:moderation');

/** Lets a host block a user from all their shows, or mute them in this one. */
export const UserActionsScreen = ({ sellerId, targetUser, show }: UserActionsParams) => {
  const { rpx } = useResponsiveContext();
  const { dismissActionMenu } = useActionMenu();
  const loading = useLoading();
  const [result, setResult] = useState<string>();
  const block = useBlockUserAction({ sellerId, targetUserId: targetUser.id });
  const mute = useMuteUserAction({ show, targetUserId: targetUser.id });
  usePageViewTracking((events) => events.commentAreaActionMenuSellerUserActionsPageViewed());

  const run = async (action: () => Promise<boolean>, outcome: string) => {
    loading.show();
    try {
      if (await action()) setResult(`${screenNameOrNicknameWithInitial(targetUser)} ${outcome}`);
    } catch (failure) {
      debug.error('%s: %s', targetUser.id, JSON.stringify(failure));
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  };
  const confirm = (verb: string, action: () => Promise<boolean>, outcome: string) => () =>
    withConfirmation(() => void run(action, outcome), {
      title: 'Confirm',
      message: `Are you sure to ${verb} this user?`,
    });
  return (
    <View style={styles.page}>
      {result ? (
        <Entrance key="result" from={{ y: 100 }} duration={350} style={[styles.result, { gap: rpx(72) }]}>
          <Typography.Text
            semiBold
            align="center"
            size={rpx(14)}
            lineHeight={rpx(21)}
            color={MUTED_RED}
            style={{ width: rpx(218) }}
          >
            {result}
          </Typography.Text>
          <TouchableOpacity accessibilityRole="button" hitSlop={20} onPress={() => dismissActionMenu()}>
            <Typography.Text semiBold color="white" size={rpx(14)} lineHeight={rpx(21)}>
              DONE
            </Typography.Text>
          </TouchableOpacity>
        </Entrance>
      ) : (
        <Entrance key="actions" from={{ y: 100 }} duration={350} style={{ gap: rpx(52) }}>
          <ActionView
            icon={BlockIcon}
            title="Block"
            description="This will block user from entering and purchasing ALL your shows"
            onPress={confirm('block', block, 'has been blocked from ALL your shows')}
          />
          <ActionView
            icon={MuteIcon}
            title="Mute"
            description="This will mute user from the current live show comments"
            onPress={confirm('mute', mute, 'has been muted from your current show')}
          />
        </Entrance>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  result: { alignItems: 'center' },
});
