import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmBar } from '@/components/buttons/ConfirmBar';
import { SeeMore } from '@/components/buttons/SeeMore';
import { Input } from '@/components/forms/Input';
import { useForm } from '@/components/forms/useForm';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useDraft } from '@/components/modals/useDraft';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { SwitchControl } from '@/components/switches/SwitchControl';
import { isNotNull } from '@/domain/basics/isNotNull';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import type { Listing } from '@/domain/listing/Listing';
import { useStableRef } from '@/services/observables/useStableRef';
import { type ClipDraft, type ClipSource, useClipNavigation } from './ClipParamList';
import { ProductCards } from './products/ProductCards';
import { SelectionCount } from './products/SelectionCount';
import { useClipUpload } from './upload/ClipUploadProvider';

/** The form for a clip's title, text, products and visibility. */
export const KesClipInfo = (source: ClipSource) => {
  const { video, isUnsaved } = source;
  const { status } = useClipUpload();
  const { rpx } = useResponsiveContext();
  const navigation = useClipNavigation();
  const { value, update, touched } = useForm<Pick<ClipDraft, 'title' | 'description' | 'isPrivate'>>({
    title: { defaultValue: video?.videoTitle ?? '' },
    description: { defaultValue: video?.videoDescription ?? '' },
    isPrivate: { defaultValue: video !== undefined && video.visibility !== 'public' },
  });
  const stored = useStableRef((): Listing[] => video?.listings?.filter(isNotNull) ?? []);
  const [selection, setSelection] = useState(stored);
  const isChanged = Object.keys(touched).length > 0 || !isShallowEqual(selection, stored);
  // Don't ask about unsaved changes during the upload or after its success: the flow then closes by itself.
  useDraft(status === 'failed' || ((isUnsaved || isChanged) && status === undefined));
  const selectMore = () =>
    navigation.navigate('_selectProduct', {
      type: 'multiple',
      isEdit: false,
      selected: selection,
      onSelectDone: setSelection,
    });
  const label = { level: 5, mt: rpx(20), mb: rpx(10) } as const;
  return (
    <View style={styles.page}>
      <PanelScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: rpx(16), paddingBottom: rpx(20) }}
      >
        <Typography.Title {...label}>Clip Title:</Typography.Title>
        <Input placeholder="Clip Title" value={value.title} onChangeText={update.title} />
        <Typography.Title {...label}>Clip Text:</Typography.Title>
        <Input
          multiline
          placeholder="Type a description and hashtags for your video"
          value={value.description}
          onChangeText={update.description}
        />
        <SelectionCount count={selection.length} style={{ marginVertical: rpx(20) }} />
        <ProductCards selected={selection} onSelect={setSelection} />
        <SeeMore title="Select More" onPress={selectMore} />
        <View style={[styles.row, { marginTop: rpx(20) }]}>
          <Typography.Title level={5}>Make clip private:</Typography.Title>
          <SwitchControl
            aria-label="Make clip private"
            rounded
            size="small"
            theme="primary"
            on={value.isPrivate}
            onChange={update.isPrivate}
          />
        </View>
      </PanelScrollView>
      <ConfirmBar
        title="Next"
        disabled={!value.title.trim()}
        onPress={() =>
          navigation.navigate('_previewClip', { ...source, ...value, selection, isEdit: video !== undefined })
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
