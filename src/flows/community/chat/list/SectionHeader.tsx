import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Names the day of the messages below it. */
export const SectionHeader = memo(({ title }: { title: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View
      style={[styles.pill, { marginVertical: rpx(15), paddingHorizontal: rpx(10), paddingVertical: rpx(3) }]}
    >
      <Typography.Text semiBold size={rpx(10)} color={Colors.Gray11}>
        {title}
      </Typography.Text>
    </View>
  );
});

const styles = StyleSheet.create({
  pill: { alignSelf: 'center', borderRadius: 1000, backgroundColor: Colors.Black },
});
