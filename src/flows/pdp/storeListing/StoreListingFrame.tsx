import { type ReactNode, useMemo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { AsideContext } from '@/components/modals/AsideContext';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { kColumnWidth } from '@/flows/pdp/content/usePdp';

interface StoreListingFrameProps {
  nonMobileLayout?: 'modal' | 'aside';
  /** Gets the width that the steps of a purchase take beside the pictures; nothing where they fill the page. */
  children: (stepsWidth?: number) => ReactNode;
}

/** A whole page on phones. On wide layouts it stands at the side or in the middle, with two columns if they fit. */
export const StoreListingFrame = ({ nonMobileLayout = 'aside', children }: StoreListingFrameProps) => {
  const { rpx } = useResponsiveContext();
  const window = useWindowDimensions();
  const column = rpx(kColumnWidth);
  const scope = useMemo(() => ({ width: column }), [column]);
  const isModal = nonMobileLayout === 'modal';
  const width = Math.min(rpx(920), window.width - rpx(120));

  if (width < 2 * column) return <FlowFrame nonMobileLayout={nonMobileLayout}>{children()}</FlowFrame>;
  return (
    <ModalWrapper
      dismissible
      width={width}
      height={isModal ? rpx(680) : window.height}
      contentContainerStyle={!isModal && styles.atTheSide}
    >
      <AsideContext value={scope}>{children(column)}</AsideContext>
    </ModalWrapper>
  );
};

const styles = StyleSheet.create({ atTheSide: { alignItems: 'flex-end', paddingRight: 16 } });
