import { Portal } from '@gorhom/portal';
import { Linking, Platform, StyleSheet } from 'react-native';
import { Circle } from 'react-native-svg';
import { DefaultLoadingIndicator } from '@/components/actions/DefaultLoadingIndicator';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Center } from '@/components/layout/Center';
import type { OnCaptured } from '@/flows/camera/useReturnCapture';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { canIgnoreMediaLibraryPermissionError } from '@/services/uploads/canIgnoreMediaLibraryPermissionError';
import { PermissionError } from '@/services/uploads/PermissionError';
import type { AssetType } from '@/services/uploads/uploadFile';
import { usePickAsset } from '@/services/uploads/usePickAsset';
import { RoundButton } from './RoundButton';
import { WAITING_SLOT } from './slots';

/** True once the library has opened without its permission, which is then not checked again until the app restarts. */
let opensWithoutPermission = false;

const LibraryIcon = drawIcon({
  grid: [24, 24],
  size: [26, 26],
  fill: 'white',
  shapes: (color) => (
    <>
      <LinePath
        d="M6 4h12a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3zM3.5 17l5-5 4.5 4.5 2.5-2.5 5 4.5"
        color={color}
      />
      <Circle cx={15.5} cy={9} r={1.6} fill={color} />
    </>
  ),
});

export const LibraryButton = ({ type, onSelected }: { type: AssetType; onSelected: OnCaptured }) => {
  const pickAsset = usePickAsset(type);
  const choose = async (skipPermissionCheck: boolean) => {
    const asset = await pickAsset({ skipPermissionCheck });
    if (skipPermissionCheck) opensWithoutPermission = true;
    if (asset.cancelled) return;
    const { uri, width, height } = asset;
    onSelected(uri, { type, uri, width, height, isFromLibrary: true });
  };
  const explain = (failure: unknown) => {
    if (!(failure instanceof PermissionError)) return onErrorAlert(failure);
    const ignore = { text: 'Ignore', onPress: () => pick(true) };
    return showAlert('Error', failure.message, [
      { text: 'Go to Settings', onPress: () => Linking.openSettings().catch(onErrorAlert) },
      ...(canIgnoreMediaLibraryPermissionError() ? [ignore] : []),
      { text: 'Cancel', style: 'cancel' },
    ]);
  };
  const { onPromise: pick, loading } = useOnPromise(choose, { onError: explain });
  return (
    <>
      <RoundButton label="Choose from library" caption="Library" onPress={() => pick(opensWithoutPermission)}>
        <LibraryIcon />
      </RoundButton>
      {/* An iPhone may take a minute to convert a video, so show a spinner. */}
      {loading && Platform.OS !== 'web' && (
        <Portal hostName={WAITING_SLOT}>
          <Center accessible role="progressbar" aria-label="Loading" style={StyleSheet.absoluteFill}>
            <DefaultLoadingIndicator />
          </Center>
        </Portal>
      )}
    </>
  );
};
