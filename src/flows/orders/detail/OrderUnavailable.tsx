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
  /** Undefined while the order is loading. */
  obstacle: OrderObstacle | undefined;
  onRetry: () => void;
}

/** Shown instead of an order that is loading, missing or failed to load. */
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
