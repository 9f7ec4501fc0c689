import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { BottomActionButton } from './BottomActionButton';

interface BottomActionBarProps {
  nextButtonText?: string;
  nextButtonDisabled?: boolean;
  /** Nothing comes after this step. */
  isLast?: boolean;
  /** Keeps the button legible over a page that scrolls beneath it. */
  hasShade?: boolean;
  onNext: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
}

export const BottomActionBar = ({
  nextButtonText = 'Continue',
  nextButtonDisabled,
  isLast,
  hasShade,
  onNext,
  onLayout,
  children,
}: BottomActionBarProps) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      onLayout={onLayout}
      style={[
        styles.bar,
        {
          paddingTop: rpx(15),
          paddingBottom: bottom || rpx(15),
          paddingHorizontal: rpx(20),
          backgroundColor: hasShade ? '#232809' : 'transparent',
        },
      ]}
    >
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
    </View>
  );
};

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
