import { useState } from 'react';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { LoadableButton } from '@/components/buttons/LoadableButton';
import { Input } from '@/components/forms/Input';
import { useNavBack } from '@/components/navigation/useNavBack';
import { newTipJar } from '@/domain/tips/TipJar';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { addOnce } from '@/services/rest/addOnce';
import { TipJarPageFrame } from './TipJarPageFrame';
import { tipJarsOf } from './useCurrentTipJar';

const TipJarCreatePage = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const navBack = useNavBack();
  const { livestreamsService } = useServiceFactory();
  const [description, setDescription] = useState('');
  const { loading, onPromise: create } = useOnPromise(async () => {
    await addOnce(`${liveStreamId}/tips`, tipJarsOf(liveStreamId), () =>
      livestreamsService.liveStreamApiControllerCreateTip({
        liveStreamId,
        createTipRequest: newTipJar(description),
      }),
    );
    void showAlert('TipJar created successfully');
    navBack();
  });
  return (
    <TipJarPageFrame
      button={
        <LoadableButton loading={loading} onPress={create}>
          Create TipJar
        </LoadableButton>
      }
    >
      <Input
        multiline
        variant="noBackground"
        placeholder="Description (Optional)"
        value={description}
        onChangeText={setDescription}
      />
    </TipJarPageFrame>
  );
};
export default TipJarCreatePage;
