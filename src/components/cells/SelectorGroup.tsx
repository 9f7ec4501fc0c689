import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useInputMetrics } from '@/components/forms/useInputMetrics';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { OnSwitchIndicator } from './OnSwitchIndicator';

interface SelectorGroupProps {
  options: readonly { value: string }[];
  value?: string;
  onChange?: (value: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A list of radio buttons. */
export const SelectorGroup = memo(({ options, value, onChange, style }: SelectorGroupProps) => {
  const { rpx } = useResponsiveContext();
  const { contentHeight } = useInputMetrics();
  return (
    <View role="radiogroup" style={[styles.group, { borderRadius: rpx(8), marginTop: rpx(5) }, style]}>
      {options.map((option, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: options have no identity but their place
          key={index}
          accessibilityRole="radio"
          aria-checked={option.value === value}
          onPress={() => onChange?.(option.value)}
          style={[
            styles.option,
            { height: rpx(44), paddingHorizontal: rpx(12) },
            index > 0 && styles.divided,
          ]}
        >
          <Typography.Text
            medium
            size={rpx(14)}
            lineHeight={contentHeight}
            numberOfLines={1}
            style={styles.text}
          >
            {option.value}
          </Typography.Text>
          <OnSwitchIndicator value={option.value === value} />
        </TouchableOpacity>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  group: { overflow: 'hidden', borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.Gray9 },
  option: { flexDirection: 'row', alignItems: 'center' },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.Gray9 },
  text: { flex: 1 },
});
