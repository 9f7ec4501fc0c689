import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { NftAvatar } from '@/components/avatars/NftAvatar';
import { Button } from '@/components/buttons/Button';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { showInfo } from '@/domain/show/showInfo';
import { useIsInEmbeddedMode } from '@/flows/showcase/context/useIsInEmbeddedMode';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useNavToSettingsPage } from './useNavToSettingsPage';
import { WiredUserProfileButton } from './WiredUserProfileButton';

/** The picture of the NFT that admitted the viewer to a gated show. */
const useConnectedToken = () => {
  const { connectedNtf$ } = useShowCaseContext();
  const { livestreamsService } = useServiceFactory();
  const { identifier, isNftGated } = showInfo(useCurrentShow());
  const [picture, setPicture] = useBehaviorSubject(connectedNtf$);
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: read again on return from the page that connects a wallet
  useEffect(() => {
    if (picture || !isNftGated) return;
    livestreamsService
      .liveStreamApiControllerGetNftAvatar({ liveStreamId: identifier })
      .then(({ nftImageUri }) => setPicture(nftImageUri ?? null))
      .catch(onErrorIgnore);
  }, [picture, isNftGated, identifier, isFocused]);
  return isNftGated ? picture : null;
};

const ConnectedToken = ({ picture }: { picture: string }) => {
  const { rpx } = useResponsiveContext();
  const { connectedNtf$, rtcToken$ } = useShowCaseContext();
  const { livestreamsService } = useServiceFactory();
  const { identifier } = showInfo(useCurrentShow());
  const { loading, onPromise } = useOnPromise(async () => {
    await livestreamsService.liveStreamApiControllerDisconnectWallet({ liveStreamId: identifier });
    connectedNtf$.next(null);
    rtcToken$.next(null);
  });
  return (
    <View style={styles.row}>
      <Button
        title="Disconnect"
        backgroundColor={Colors.White}
        loading={loading}
        onPress={onPromise}
        testID="close_wallet_connect_button"
        style={[
          styles.disconnect,
          {
            minHeight: rpx(30),
            height: rpx(30),
            marginTop: rpx(-7),
            marginRight: rpx(10),
            paddingHorizontal: rpx(15),
          },
        ]}
        textStyle={{ fontSize: rpx(12) }}
      />
      <TouchableOpacity accessibilityRole="button" aria-label="Settings" onPress={useNavToSettingsPage()}>
        <NftAvatar url={picture} size={rpx(44)} />
      </TouchableOpacity>
    </View>
  );
};

/** The viewer's NFT or avatar. On phone layouts there is only room for the NFT. */
export const TopRightAvatar = memo(() => {
  const picture = useConnectedToken();
  const isNested = useIsCurrentShowNested();
  const isEmbedded = useIsInEmbeddedMode();
  const isMobile = useIsMobileLayout();
  if (picture) return <ConnectedToken picture={picture} />;
  return isNested || isEmbedded || isMobile ? null : <WiredUserProfileButton style={styles.profile} />;
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  profile: { paddingHorizontal: 0 },
  // At the top of the row, so that the button covers neither the show's title nor the side panel.
  disconnect: { alignSelf: 'flex-start' },
});
