import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { DefaultLoadingIndicator } from '@/components/actions/DefaultLoadingIndicator';
import { Center } from '@/components/layout/Center';
import { Typography } from '@/components/look/Typography';
import type { ClipDraft } from '@/flows/camera/clip/ClipParamList';
import { useClipUpload } from './ClipUploadProvider';
import { usePublishClip } from './usePublishClip';

export const UploadOrUpdateClip = (draft: ClipDraft) => {
  const { isOver, finishFlow } = useClipUpload();
  const publish = usePublishClip();
  useEffect(() => {
    finishFlow(() => publish(draft), draft.onDone);
  }, [finishFlow, publish, draft]);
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
