import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { DefaultLoadingIndicator } from '@/components/actions/DefaultLoadingIndicator';
import { RetryUpload } from '@/components/errors/RetryUpload';
import { Center } from '@/components/layout/Center';
import { Typography } from '@/components/look/Typography';
import { useDraft } from '@/components/modals/useDraft';
import { type ClipDraft, useClipNavigation } from '@/flows/camera/clip/ClipParamList';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useClipUpload } from './ClipUploadProvider';
import { usePublishClip } from './usePublishClip';

/** Route keys of the pages that have started their upload. If the browser's Forward reopens one, it offers a retry. */
const begun = new Set<string>();

/** Starts the upload immediately. If it fails, the seller can retry here, or go back and change the clip. */
export const UploadOrUpdateClip = (draft: ClipDraft) => {
  const { status, finishFlow } = useClipUpload();
  const publish = usePublishClip();
  const navigation = useClipNavigation();
  const page = useRoute().key;
  const hasBrokenOff = begun.has(page) && (status === 'failed' || status === undefined);
  const upload = usePersistFn(() => {
    finishFlow(() => publish(draft), draft.onDone);
  });
  useEffect(() => {
    if (begun.has(page)) return;
    begun.add(page);
    upload();
  }, [page, upload]);

  const title = draft.isEdit ? 'Edit Clip' : 'Create Clip';
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerShown: hasBrokenOff, gestureEnabled: hasBrokenOff });
  }, [navigation, title, hasBrokenOff]);
  // Blocks Back during the upload: it would lead to a form whose changes are no longer sent.
  useDraft(false, !hasBrokenOff && status !== 'posted');
  if (status === 'posted') return null;
  return (
    <Center style={styles.page}>
      {hasBrokenOff ? (
        <RetryUpload what="clip" onPress={upload} />
      ) : (
        <>
          <Typography.Text medium role="status" align="center" color="black">
            {draft.isEdit ? 'Updating...' : 'Uploading...'}
          </Typography.Text>
          <DefaultLoadingIndicator />
        </>
      )}
    </Center>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, gap: 16, padding: 20 } });
