import { StyleSheet } from 'react-native';
import { TinyButton } from '@/components/buttons/TinyButton';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { PageLoading } from '@/components/navigation/PageLoading';
import type { OrderObstacle } from './data/useLiveOrder';

interface OrderUnavailableProps {
  /** Without one the order is still on its way. */
  obstacle: OrderObstacle | undefined;
  onRetry: () => void;
}

/** Stands in for a page about an order, and says why. */
export const OrderUnavailable = ({ obstacle, onRetry }: OrderUnavailableProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  if (!obstacle) return <PageLoading />;
  return (
    <Center style={[styles.page, { gap: rpx(16), padding: rpx(20) }]}>
      {obstacle === 'failed' ? (
        <ListFailure onRetry={onRetry} />
      ) : (
        <>
          <Typography.Paragraph role="alert" align="center" color={Colors.Gray2}>
            This order could not be found.
          </Typography.Paragraph>
          <TinyButton title="Retry" backgroundColor={primaryDarkColor} onPress={onRetry} />
        </>
      )}
    </Center>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
