import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { ChevronIcon as Arrow } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { EmptyPlaceholder } from '@/components/lists/EmptyPlaceholder';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const SectionHeader = ({ title, onPress }: { title: string; onPress?: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole={onPress ? 'button' : 'header'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.header, { height: rpx(64), paddingHorizontal: rpx(10) }]}
    >
      <Typography.Paragraph bold color={Colors.Black}>
        {title}
      </Typography.Paragraph>
      {onPress && <Arrow size={rpx(24)} fill={Colors.Black} />}
    </TouchableOpacity>
  );
};

/** The content of an empty section: a spinner while its entries load, otherwise the text. */
export const SectionNote = ({ isLoading, text }: { isLoading: boolean; text: string }) => (
  <EmptyPlaceholder style={{ minHeight: useResponsiveContext().rpx(80) }}>
    {isLoading ? (
      <ActivityIndicator aria-label="Loading" color={Colors.Purple} />
    ) : (
      <Typography.Label color={Colors.Gray7}>{text}</Typography.Label>
    )}
  </EmptyPlaceholder>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
