import { StyleSheet } from 'react-native';
import { LinearGradientBorder } from '@/components/buttons/LinearGradientBorder';
import { BlinkingCaret } from '@/components/forms/BlinkingCaret';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface CodeInputCellProps {
  character?: string;
  isFocused: boolean;
  onPress: () => void;
}

export const CodeInputCell = ({ character, isFocused, onPress }: CodeInputCellProps) => (
  <Center.Touchable activeOpacity={1} onPress={onPress} style={styles.cell}>
    <LinearGradientBorder
      borderWidth={1}
      borderRadius={8}
      insideBackgroundColor="#F5F5F5"
      linerGradientColors={BORDER}
      style={[styles.cell, styles.centred]}
    >
      <Typography.Text
        size={20}
        lineHeight={34}
        align="center"
        textTransform="uppercase"
        color={Colors.Black}
      >
        {character}
      </Typography.Text>
      {isFocused && <BlinkingCaret height={22} color={Colors.Purple} />}
    </LinearGradientBorder>
  </Center.Touchable>
);

const BORDER = ['#98989826', '#FFFFFF59'] as const;
const styles = StyleSheet.create({
  cell: { width: 42, height: 46 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
