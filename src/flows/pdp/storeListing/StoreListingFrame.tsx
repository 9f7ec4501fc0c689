import { type ReactNode, useMemo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { AsideContext } from '@/components/modals/AsideContext';
import { useAsideContext } from '@/components/modals/useAsideContext';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { kColumnWidth } from '@/flows/pdp/content/usePdp';

/** Provides the purchase steps with the width that they have beside the pictures. */
const StepsColumn = ({ width, children }: { width?: number; children: ReactNode }) => {
  const frame = useAsideContext();
  const column = useMemo(() => (width === undefined ? undefined : { width }), [width]);
  return <AsideContext value={column ?? frame}>{children}</AsideContext>;
};

interface StoreListingFrameProps {
  nonMobileLayout?: 'modal' | 'aside';
  /** Called with the width of the purchase steps beside the pictures, or without one if they fill the page. */
  children: (stepsWidth?: number) => ReactNode;
}

/** A whole page on phone layouts. On wide ones it is at the side or in the middle, with two columns if they fit. */
export const StoreListingFrame = ({ nonMobileLayout = 'aside', children }: StoreListingFrameProps) => {
  const { rpx } = useResponsiveContext();
  const window = useWindowDimensions();
  const column = rpx(kColumnWidth);
  const isModal = nonMobileLayout === 'modal';
  const width = Math.min(rpx(920), window.width - rpx(120));
  const stepsWidth = width < 2 * column ? undefined : column;
  const twoColumns = {
    width,
    height: isModal ? rpx(680) : window.height,
    contentContainerStyle: !isModal && styles.atTheSide,
  };
  return (
    <FlowFrame {...(stepsWidth ? twoColumns : { nonMobileLayout })}>
      <StepsColumn width={stepsWidth}>{children(stepsWidth)}</StepsColumn>
    </FlowFrame>
  );
};

const styles = StyleSheet.create({ atTheSide: { alignItems: 'flex-end', paddingRight: 16 } });
