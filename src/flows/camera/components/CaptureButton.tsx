import { StyleSheet, TouchableOpacity } from 'react-native';
import type { DerivedValue } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import type { AssetType } from '@/services/uploads/uploadFile';
import { ProgressRing } from './ProgressRing';

export const CAPTURE_BUTTON_SIZE = 70;
const CENTER = CAPTURE_BUTTON_SIZE / 2;
const middle = { cx: CENTER, cy: CENTER };

interface CaptureButtonProps {
  type: AssetType;
  /** Progress of the recording; undefined while none runs. */
  progress?: DerivedValue<number>;
  disabled?: boolean;
  onPress: () => void;
}

export const CaptureButton = ({ type, progress, disabled, onPress }: CaptureButtonProps) => {
  const { primaryLightColor } = useTheme().colors;
  const videoLabel = progress ? 'Stop recording' : 'Start recording';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={type === 'photo' ? 'Take photo' : videoLabel}
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.button, disabled && styles.disabled]}
    >
      <Svg width={CAPTURE_BUTTON_SIZE} height={CAPTURE_BUTTON_SIZE}>
        {progress ? (
          <>
            {/* Smaller than the white circle of the idle button: the light progress ring would be invisible on
                white. */}
            <Circle {...middle} r={28} fill="white" />
            <Circle {...middle} r={33} fill="none" stroke="white" strokeOpacity={0.25} strokeWidth={4} />
            <ProgressRing
              center={CENTER}
              radius={33}
              stroke={primaryLightColor}
              strokeWidth={4}
              progress={progress}
            />
          </>
        ) : (
          <>
            <Circle {...middle} r={CENTER} fill="white" />
            {type === 'photo' ? (
              <Circle {...middle} r={29} fill="none" stroke={Colors.Gray11} strokeWidth={1.5} />
            ) : (
              <Circle {...middle} r={12} fill={Colors.Red} />
            )}
          </>
        )}
      </Svg>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ button: { borderRadius: CENTER }, disabled: { opacity: 0.5 } });
