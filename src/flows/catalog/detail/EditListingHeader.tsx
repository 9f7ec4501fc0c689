import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/buttons/BackButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

export const EditListingHeader = ({ title }: { title: string | undefined }) => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  const side = { width: rpx(48) };
  return (
    <View style={[styles.header, { marginTop: top, height: rpx(50), paddingHorizontal: rpx(8) }]}>
      <BackButton style={side} />
      <Typography.Text semiBold align="center" numberOfLines={1} style={styles.title}>
        {title}
      </Typography.Text>
      <View style={side} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
