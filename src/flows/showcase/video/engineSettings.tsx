import Slider from '@react-native-community/slider';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import type { VideoEngine } from '@/services/video/videoEngine';
import { BroadcastSettingCell } from './BroadcastSettingCell';

interface EngineSettingProps {
  engine: VideoEngine;
}

/** A switch whose setting is stored on this device for later shows. */
const useStoredSwitch = (key: string, apply: (on: boolean) => Promise<void>, engine: VideoEngine) => {
  const [stored, store] = useBehaviorSubject(AppStorage.behaviorSubject$<boolean>(key));
  const on = stored === true;
  // biome-ignore lint/correctness/useExhaustiveDependencies: `apply` belongs to the engine
  useEffect(() => {
    apply(on).catch(onErrorAlert);
  }, [on, engine]);
  return { on, onChange: (now: boolean) => store(now) };
};

export const AINoiseSettings = ({ engine }: EngineSettingProps) => {
  const setting = useStoredSwitch(
    Key.AgoraAINoiseReduction,
    (on) => engine.enableDeepLearningDenoise(on),
    engine,
  );
  return <BroadcastSettingCell title="AI noise deduction" {...setting} />;
};

export const AutoFaceFocusSettings = ({ engine }: EngineSettingProps) => {
  const setting = useStoredSwitch(
    Key.AgoraAutomaticFaceFocus,
    (on) => engine.setCameraAutoFocusFaceModeEnabled(on),
    engine,
  );
  return <BroadcastSettingCell title="Automatic face focus" {...setting} />;
};

export const ZoomSettings = ({ engine }: EngineSettingProps) => {
  const [factor, setFactor] = useState(1);
  useEffect(() => {
    engine.setCameraZoomFactor(factor).catch(onErrorAlert);
  }, [engine, factor]);
  return (
    <View style={styles.zoom}>
      <Typography.ButtonText>{`Zoom ${Number(factor.toFixed(2))}x`}</Typography.ButtonText>
      <Slider
        accessibilityLabel="Zoom"
        aria-valuemin={0.5}
        aria-valuemax={5}
        aria-valuenow={factor}
        minimumValue={0.5}
        maximumValue={5}
        value={factor}
        minimumTrackTintColor={Colors.Purple}
        thumbTintColor={Colors.Purple}
        onValueChange={setFactor}
        style={styles.slider}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  zoom: { paddingVertical: 5, paddingHorizontal: 16 },
  slider: { height: 40 },
});
