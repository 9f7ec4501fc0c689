import { useRef } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShareActionsRow } from '@/appComponents/sharing/ShareActionsRow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { CentralizedScrollView } from '@/components/lists/CentralizedScrollView';
import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ShareImageContent } from './ShareImageContent';
import { useShareActions } from './useShareActions';

interface WiredShareActionsRowProps {
  sharingTarget: SharingTarget;
  sharingAsset?: ShareAsset;
  style?: StyleProp<ViewStyle>;
}

export const WiredShareActionsRow = ({ sharingTarget, sharingAsset, style }: WiredShareActionsRowProps) => {
  const { rpx } = useResponsiveContext();
  const picture = useRef<View>(null);
  const ready = useRef<Promise<unknown>>(undefined);
  const keepReady = usePersistFn((promise: Promise<unknown>) => {
    ready.current = promise;
  });
  const capture = async () => {
    if (!picture.current) return '';
    await ready.current;
    const { captureRef } = await import('react-native-view-shot');
    return captureRef(picture, { result: 'data-uri' });
  };
  const actions = useShareActions({ target: sharingTarget, asset: sharingAsset, capture });
  return (
    <View style={style}>
      <CentralizedScrollView horizontal contentContainerStyle={{ paddingHorizontal: rpx(10) }}>
        <ShareActionsRow {...actions} />
      </CentralizedScrollView>
      {/* Browsers share only a text and the link, so they don't need this picture. */}
      {Platform.OS !== 'web' && (
        <ShareImageContent
          shareTarget={sharingTarget}
          shareAsset={sharingAsset}
          containerRef={picture}
          onStartInitialize={keepReady}
          style={styles.outOfSight}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ outOfSight: { position: 'absolute', top: '1000%' } });
