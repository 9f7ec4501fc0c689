import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { HStack } from '@/components/layout/HStack';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { RowContainer } from '@/components/layout/RowContainer';
import { StackLayout } from '@/components/layout/StackLayout';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { WrappedRowContainer, type WrappedRowContainerHandle } from '@/components/layout/WrappedRowContainer';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { BothStyles } from './BothStyles';
import { KitGroup } from './KitGroup';

const Layout = () => (
  <BothStyles>
    <Samples />
  </BothStyles>
);
export default Layout;

const Samples = () => {
  const { rpx, dimens, isMobile, isTablet, isMobilePhone } = useResponsiveContext();
  const variants = useRef<WrappedRowContainerHandle>(null);
  return (
    <>
      <KitGroup title="This window">
        <Typography.Text>
          {`${dimens.width} x ${dimens.height}, 100 units are ${rpx(100).toFixed(1)} points`}
          {isMobile && ', phone layout'}
          {isTablet && ', tablet'}
          {isMobilePhone && ', phone'}
        </Typography.Text>
      </KitGroup>
      <KitGroup title="Stack with dividers">
        <StackLayout
          direction="row"
          spacing={rpx(10)}
          alignItems="center"
          divider={<View style={styles.divider} />}
        >
          <Typography.Label>12 sold</Typography.Label>
          {null}
          <Typography.Label>4.9 stars</Typography.Label>
          <Typography.Label>Ships tomorrow</Typography.Label>
        </StackLayout>
      </KitGroup>
      <KitGroup title="A third of the measured width each">
        <LayoutMeasurer style={styles.thirds}>
          {['A', 'B', 'C'].map((name) => (
            <Third key={name} name={name} />
          ))}
        </LayoutMeasurer>
      </KitGroup>
      <View style={styles.rows}>
        <RowContainer titleText="Shipping Information">
          <HStack>
            <Typography.Text>Standard</Typography.Text>
            <Typography.Text semiBold>$4.90</Typography.Text>
          </HStack>
        </RowContainer>
        <WrappedRowContainer ref={variants} titleText="Size" errorMsg="Choose a size first.">
          <Typography.Text>S, M, L</Typography.Text>
        </WrappedRowContainer>
      </View>
      <Button title="Flash the size" onPress={() => variants.current?.flash()} />
    </>
  );
};

const Third = ({ name }: { name: string }) => {
  const width = (useParentLayout()?.width ?? 0) / 3;
  return (
    <View style={{ width, padding: 3 }}>
      <View style={styles.cell}>
        <Typography.Label color="#fff">{name}</Typography.Label>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  divider: { width: 1, height: 12, backgroundColor: Colors.Gray3 },
  thirds: { flexDirection: 'row' },
  cell: {
    height: 48,
    borderRadius: 12,
    backgroundColor: Colors.Purple,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rows: { gap: 10, marginHorizontal: -20, backgroundColor: Colors.Gray3 },
});
