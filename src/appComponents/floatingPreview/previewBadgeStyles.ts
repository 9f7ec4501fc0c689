import { StyleSheet } from 'react-native';

export const previewBadgeStyles = StyleSheet.create({
  place: { position: 'absolute', left: 6, bottom: 6 },
  plain: { paddingHorizontal: 8, paddingVertical: 3, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
