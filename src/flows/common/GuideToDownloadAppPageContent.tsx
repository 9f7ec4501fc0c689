import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { AppStoreButton } from '@/appComponents/storeButtons/AppStoreButton';
import { PlayStoreButton } from '@/appComponents/storeButtons/PlayStoreButton';
import { AppIcon } from '@/components/avatars/AppIcon';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import type { ModalWrapperHandle } from '@/components/modals/ModalWrapperProps';

/** Invites users who opened the web app through a friend's link to install the phone app. */
const GuideToDownloadAppPageContent = () => {
  const { rpx } = useResponsiveContext();
  const isMobile = useIsMobileLayout();
  const { width } = useWindowDimensions();
  const modal = useRef<ModalWrapperHandle>(null);
  const cardWidth = isMobile ? Math.min(rpx(340), width * 0.75) : rpx(340);
  return (
    <ModalWrapper ref={modal} width={cardWidth} height={rpx(230)} dismissible>
      <View style={styles.card}>
        <AppIcon />
        <Typography.H2 align="center" style={{ margin: rpx(10) }}>
          Try our mobile app! Download now!
        </Typography.H2>
        <View style={[styles.stores, { marginBottom: rpx(10) }]}>
          <AppStoreButton />
          <PlayStoreButton style={{ marginLeft: rpx(10) }} />
        </View>
      </View>
      <TouchableOpacity
        style={[styles.close, { padding: rpx(15) }]}
        onPress={() => modal.current?.dismiss()}
        role="button"
        aria-label="Close"
      >
        <CloseIcon size={18} fill="#666" />
      </TouchableOpacity>
    </ModalWrapper>
  );
};
export default GuideToDownloadAppPageContent;

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  stores: { flexDirection: 'row' },
  close: { position: 'absolute', right: 0, top: 0 },
});
