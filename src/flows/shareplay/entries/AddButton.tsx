import { ImpactFeedbackStyle } from 'expo-haptics';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { SafeHaptics } from '@/components/switches/SafeHaptics';
import { GrowingCard } from '@/flows/shareplay/GrowingCard';
import { WishedIcon, WishIcon } from '@/flows/shareplay/sharePlayIcons';

const LABEL_MS = 3000;
/** The same size as the gift button beside it. */
const SIZE = 44;

interface AddButtonProps {
  on: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const AddButton = ({ on, onPress, style }: AddButtonProps) => {
  const { primaryDarkColor } = useTheme().colors;
  const [saysAdded, setSaysAdded] = useState(false);
  useEffect(() => {
    if (!saysAdded) return;
    const timer = setTimeout(() => setSaysAdded(false), LABEL_MS);
    return () => clearTimeout(timer);
  }, [saysAdded]);

  const press = () => {
    if (!on) {
      SafeHaptics.impact(ImpactFeedbackStyle.Light);
      setSaysAdded(true);
    }
    onPress();
  };
  return (
    <View style={style}>
      {saysAdded && (
        <GrowingCard from="bottomRight" style={styles.label}>
          <Typography.Label bold size={10} color={primaryDarkColor} style={styles.text}>
            Added to Wishlist
          </Typography.Label>
        </GrowingCard>
      )}
      <Center.Touchable
        role="switch"
        aria-checked={on}
        aria-label="Group Wishlist"
        onPress={press}
        style={styles.button}
      >
        {on ? <WishedIcon fill={primaryDarkColor} /> : <WishIcon fill={Colors.Black} />}
      </Center.Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.White,
    boxShadow: '0px 2px 10px rgba(0, 0, 0, 0.18)',
  },
  label: {
    right: 32,
    bottom: 32,
    width: 167,
    height: 57,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  text: { textTransform: 'uppercase' },
});
