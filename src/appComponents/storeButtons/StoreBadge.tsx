import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface StoreBadgeProps {
  mark: ReactNode;
  caption: string;
  store: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const StoreBadge = ({ mark, caption, store, onPress, style }: StoreBadgeProps) => (
  <TouchableOpacity
    style={[styles.badge, style]}
    onPress={onPress}
    role="link"
    aria-label={`${caption} ${store}`}
  >
    {mark}
    <View>
      <Typography.Label size={8} lineHeight={10} color={Colors.White} allowFontScaling={false}>
        {caption}
      </Typography.Label>
      <Typography.Title level={5} size={13} lineHeight={16} color={Colors.White} allowFontScaling={false}>
        {store}
      </Typography.Title>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  badge: {
    width: 124,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '#a6a6a6',
    backgroundColor: Colors.Black,
  },
});
