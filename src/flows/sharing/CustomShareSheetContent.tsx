import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import { SharingTarget } from '@/domain/sharing/SharingTarget';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { ShareTargetPreview } from './ShareTargetPreview';
import { ShareWaveActionContent } from './ShareWaveActionContent';
import { WiredShareActionsRow } from './WiredShareActionsRow';

interface CustomShareSheetContentProps {
  sharingTarget: SharingTarget;
  sharingAsset?: ShareAsset;
}

export const CustomShareSheetContent = ({ sharingTarget, sharingAsset }: CustomShareSheetContentProps) => {
  const { rpx } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const canWave = useCurrentUserId() && SharingTarget.getOpenShow(sharingTarget);
  const actions = (
    <WiredShareActionsRow
      sharingTarget={sharingTarget}
      sharingAsset={sharingAsset}
      style={{ marginTop: rpx(10) }}
    />
  );
  return (
    <View style={[styles.sheet, { paddingTop: rpx(20), paddingBottom: Math.max(insets.bottom, rpx(25)) }]}>
      <ShareTargetPreview sharingTarget={sharingTarget} />
      {canWave ? <ShareWaveActionContent target={sharingTarget}>{actions}</ShareWaveActionContent> : actions}
    </View>
  );
};

const styles = StyleSheet.create({ sheet: { flexGrow: 1, justifyContent: 'space-between' } });
