import type { ReactNode } from 'react';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { BottomActionButton } from './BottomActionButton';

interface BottomActionBarProps {
  nextButtonText?: string;
  nextButtonDisabled?: boolean;
  /** Whether this is the last step: its button has no arrow. */
  isLast?: boolean;
  onNext: () => void;
  children?: ReactNode;
}

export const BottomActionBar = ({
  nextButtonText = 'Continue',
  nextButtonDisabled,
  isLast,
  onNext,
  children,
}: BottomActionBarProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <>
      <BottomActionButton text={nextButtonText} disabled={nextButtonDisabled} onPress={onNext}>
        {!isLast && (
          <ChevronRightIcon
            width={7}
            height={10}
            fill={nextButtonDisabled ? 'rgba(0, 0, 0, 0.75)' : '#000'}
            style={{ marginLeft: rpx(10) }}
          />
        )}
      </BottomActionButton>
      {children}
    </>
  );
};
