import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import type { PropsWithChildren } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { type BehaviorSubject, Subject } from 'rxjs';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import type { AnyVideoClipsParams } from '@/components/navigation/AnyVideoClipsParams';
import { AnyVideoScrollBar } from '@/flows/videos/overlay/products/AnyVideoScrollBar';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { AnyVideoClipsProviderUnmemo } from './AnyVideoClipsProviderUnmemo';

interface AnyVideoClipsModalProps extends Omit<AnyVideoClipsParams, 'source' | 'index'> {
  currentIndex$: BehaviorSubject<number>;
  videoCount: number;
}

const CARD = { width: 400, height: 700 };
const TABLET_SHARE = 0.8;

const useCardSize = () => {
  const { isTablet, dimens } = useResponsiveContext();
  if (!isTablet) return CARD;
  const height = Math.round(dimens.height * TABLET_SHARE);
  return {
    height,
    width: Math.min((height * CARD.width) / CARD.height, dimens.width * TABLET_SHARE),
  };
};

/** The player: full-screen on phone layouts, a portrait card on wide ones, in browsers with arrow buttons beside it. */
export const AnyVideoClipsModal = ({
  currentIndex$,
  videoCount,
  children,
  ...options
}: PropsWithChildren<AnyVideoClipsModalProps>) => {
  const { rpx, isMobile } = useResponsiveContext();
  const indexUpdated$ = useStableRef(() => new Subject<number>());
  const [index] = useBehaviorSubject(currentIndex$);
  return (
    <ModalWrapper
      {...useCardSize()}
      form={isMobile ? 'page' : 'card'}
      dismissible
      backgroundColor="black"
      decoratedView={
        Platform.OS === 'web' && (
          <AnyVideoScrollBar
            prev={index > 0}
            next={index < videoCount - 1}
            onPrev={() => indexUpdated$.next(index - 1)}
            onNext={() => indexUpdated$.next(index + 1)}
            style={[styles.arrows, { width: rpx(60), right: -rpx(60) }]}
          />
        )
      }
    >
      <ActionSheetProvider useNativeDriver={Platform.OS !== 'web'}>
        <LayoutMeasurer>
          <AnyVideoClipsProviderUnmemo
            {...options}
            currentIndex$={currentIndex$}
            indexUpdated$={indexUpdated$}
          >
            {children}
          </AnyVideoClipsProviderUnmemo>
        </LayoutMeasurer>
      </ActionSheetProvider>
    </ModalWrapper>
  );
};

const styles = StyleSheet.create({ arrows: { position: 'absolute', top: 0, bottom: 0 } });
