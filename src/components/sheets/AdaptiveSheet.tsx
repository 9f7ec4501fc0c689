import type { ComponentProps } from 'react';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import type { ModalWrapperProps } from '@/components/modals/ModalWrapperProps';
import { BottomSheetWrapper } from './BottomSheetWrapper';

interface AdaptiveSheetProps extends ComponentProps<typeof BottomSheetWrapper> {
  /** The frame on wide layouts. By default a card of the usual size. */
  wide?: ModalWrapperProps;
}

/**
 * The page as a sheet on phone layouts, and as a card or panel on wide ones. Rotating the window keeps what was typed.
 */
export const AdaptiveSheet = ({ wide, children, ...sheet }: AdaptiveSheetProps) => {
  const isMobile = useIsMobileLayout();
  const { isSheet = isMobile, dismissible } = sheet;
  return (
    <ModalWrapper dismissible={dismissible} {...wide} {...(isSheet && { form: 'page' })}>
      <BottomSheetWrapper {...sheet} isSheet={isSheet}>
        {children}
      </BottomSheetWrapper>
    </ModalWrapper>
  );
};
