import type { ComponentProps } from 'react';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import type { ModalWrapperProps } from '@/components/modals/ModalWrapperProps';
import { BottomSheetWrapper } from './BottomSheetWrapper';

interface AdaptiveSheetProps extends ComponentProps<typeof BottomSheetWrapper> {
  /** How it stands on wide layouts; a card of the usual size where nothing is said. */
  wide?: ModalWrapperProps;
}

/** The page as a sheet on phones, and as a card or a panel on wide layouts. What is typed stays when the window is turned. */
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
