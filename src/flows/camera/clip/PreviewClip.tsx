import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { type ClipDraft, useClipNavigation } from './ClipParamList';
import { PreviewProducts } from './products/PreviewProducts';
import { ClipPlayer } from './video/ClipPlayer';

/** The clip as buyers will see it. */
export const PreviewClip = (draft: ClipDraft) => {
  const { videoUri, video, isEdit, selection } = draft;
  const navigation = useClipNavigation();
  return (
    <View style={styles.page}>
      <ClipPlayer uri={videoUri ?? video?.videoURL ?? ''} fit="cover">
        {(isEdit || selection.length > 0) && (
          <View style={styles.bar}>
            <LayoutMeasurer noFlex>
              <PreviewProducts products={selection} />
            </LayoutMeasurer>
          </View>
        )}
      </ClipPlayer>
      <PanelBottomView>
        <Button title="Done" onPress={() => navigation.navigate('_uploadOrUpdateClip', draft)} />
      </PanelBottomView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
