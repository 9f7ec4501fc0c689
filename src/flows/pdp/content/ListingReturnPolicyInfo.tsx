import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ReturnIcon } from '@/components/icons/ReturnIcon';
import { RowContainer } from '@/components/layout/RowContainer';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const ListingReturnPolicyInfo = memo(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  return (
    <RowContainer style={style}>
      <StackLayout
        direction="row"
        alignItems="center"
        justifyContent="center"
        spacing={rpx(6)}
        style={[styles.band, { borderRadius: rpx(8), padding: rpx(8) }]}
      >
        <ReturnIcon size={rpx(18)} fill={Colors.DarkPurple} />
        <Typography.Text semiBold size={rpx(11)} color={Colors.DarkPurple} style={styles.text}>
          15 Day Free Returns for Damages and Defects
        </Typography.Text>
      </StackLayout>
    </RowContainer>
  );
});

const styles = StyleSheet.create({
  band: { backgroundColor: Colors.ThroughPurple },
  text: { flexShrink: 1 },
});
