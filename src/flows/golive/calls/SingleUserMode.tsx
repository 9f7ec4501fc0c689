import { AsyncButton } from '@/components/buttons/AsyncButton';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { CallingView } from './CallingView';
import { useCallAndGetStatus } from './useCallAndGetStatus';
import { useEndCall } from './useEndCall';

export const SingleUserMode = ({ user }: { user: Profile }) => {
  const finish = useFinishPurchaseFlow();
  const { answered, rejected } = useCallAndGetStatus(user, (failure) => {
    onErrorAlert(failure);
    finish();
  });
  const endCall = useEndCall();
  const name = screenNameOrNicknameWithInitial(user);
  if (answered)
    return (
      <CallingView user={user} outcome={`${name} have answered the call`}>
        <Button title="Done" onPress={finish} />
      </CallingView>
    );
  return (
    <CallingView user={user} outcome={rejected ? `${name} have declined the call` : undefined}>
      <AsyncButton
        title={rejected ? 'Go back' : 'End Call'}
        backgroundColor={rejected ? undefined : Colors.Red}
        onPress={endCall}
      />
    </CallingView>
  );
};
