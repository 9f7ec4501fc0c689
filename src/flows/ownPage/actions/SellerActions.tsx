import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { SellerActionButton } from './SellerActionButton';
import { useSellerActions } from './useSellerActions';

const ActionGrid = () => {
  const { rpx } = useResponsiveContext();
  const isMobile = useIsMobileLayout();
  const available = useParentLayout()?.width ?? 0;
  const actions = useSellerActions();
  const gap = Math.floor(rpx(8));
  const columns = isMobile ? 2 : 4;
  // Subtract 1: browsers round the measured width, so it can be up to half a pixel too large.
  const width = Math.floor((available - 1 - (columns - 1) * gap) / columns);
  const height = Math.floor(rpx(isMobile ? 40 : 50));
  if (width <= 0) return null;
  return (
    <View style={[styles.grid, { gap }]}>
      {actions.map(({ type, title, icon, run }) => (
        <SellerActionButton key={type} icon={icon} title={title} onPress={run} style={{ width, height }} />
      ))}
    </View>
  );
};

/** The main things that a seller does, as large buttons. */
export const SellerActions = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <LayoutMeasurer noFlex style={style}>
    <ActionGrid />
  </LayoutMeasurer>
);

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
