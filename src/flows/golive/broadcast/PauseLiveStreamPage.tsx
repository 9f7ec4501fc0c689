import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { kPanelBottomViewHorizontalDefaultPadding } from '@/components/sheets/kPanelBottomViewHorizontalDefaultPadding';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { kHostHasPaused } from '@/domain/show/isPaused';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Lets the host pause the show, with an optional note for the viewers, and then closes the show's page. */
const PauseLiveStreamPage = () => {
  const { id: liveStreamId, streamPausedText } = useCurrentShowAsLiveStreamDangerously();
  const { skipPauseShowCallOnNext } = useShowCaseContext();
  const { livestreamsService } = useServiceFactory();
  const room = useKesNavigation();
  const [note, setNote] = useState(streamPausedText === kHostHasPaused ? '' : (streamPausedText ?? ''));
  useSetIQKeyboardManager(true);
  usePageViewTracking((events) => events.sellerPauseShowActionSheetViewed());

  const { loading, onPromise: pause } = useOnPromise(async () => {
    // Otherwise the closing page pauses the show again, without the note, and the host's other windows resume it.
    skipPauseShowCallOnNext.next('pauseManually');
    try {
      await livestreamsService.liveStreamApiControllerPauseLiveStream({
        liveStreamId,
        // Never empty: that would count as a lost connection, and the streaming device would resume immediately.
        pauseRequest: { streamPausedText: note.trim() || kHostHasPaused, manually: true },
      });
    } catch (error) {
      skipPauseShowCallOnNext.next(undefined);
      throw error;
    }
    // If the host has left the show meanwhile, `pop` would close the page beneath it.
    if (room.isFocused()) room.pop();
  });
  return (
    <>
      <PanelScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <Input multiline value={note} onChangeText={setNote} placeholder="Pause note (optional)" />
      </PanelScrollView>
      <PanelBottomView>
        <Button title="Pause" loading={loading} onPress={pause} />
      </PanelBottomView>
    </>
  );
};
export default PauseLiveStreamPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: kPanelBottomViewHorizontalDefaultPadding, paddingVertical: 12 },
});
