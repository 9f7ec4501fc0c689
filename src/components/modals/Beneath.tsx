import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '@/services/environment';

interface BeneathProps {
  isCovered: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What a card or a sheet may cover. Screen readers of phones would read it on, and press what covers it. */
export const Beneath = ({ isCovered, style = styles.fill, children }: BeneathProps) =>
  isWeb ? (
    children
  ) : (
    <View aria-hidden={isCovered} pointerEvents="box-none" collapsable={false} style={style}>
      {children}
    </View>
  );

const styles = StyleSheet.create({ fill: { flex: 1 } });
