import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { DefaultLoadingIndicator } from '@/components/actions/DefaultLoadingIndicator';
import { Center } from '@/components/layout/Center';
import { Typography } from '@/components/look/Typography';
import { type ClipDraft, useClipNavigation } from '@/flows/camera/clip/ClipParamList';
import { useClipUpload } from './ClipUploadProvider';
import { usePublishClip } from './usePublishClip';

export const UploadOrUpdateClip = (draft: ClipDraft) => {
  const { isOver, finishFlow } = useClipUpload();
  const publish = usePublishClip();
  const navigation = useClipNavigation();
  useEffect(() => {
    finishFlow(() => publish(draft), draft.onDone);
  }, [finishFlow, publish, draft]);
  // Back would lead to a form whose changes nobody sends any more.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type === 'GO_BACK') event.preventDefault();
      }),
    [navigation],
  );
  if (isOver) return null;
  return (
    <Center style={styles.page}>
      <Typography.Text medium role="status" align="center" color="black">
        {draft.isEdit ? 'Updating...' : 'Uploading...'}
      </Typography.Text>
      <DefaultLoadingIndicator />
    </Center>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, gap: 16 } });
