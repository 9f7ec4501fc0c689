import { type ReactNode, useEffect, useState } from 'react';
import { Platform, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { SellerApplicationStep } from '@/flows/seller-application/form/sellerApplicationFields';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { BottomActionBar } from './BottomActionBar';
import { useSellerApplicationBottomAction } from './useSellerApplicationBottomAction';
import { useSellerApplicationStep } from './useSellerApplicationStep';

interface SellerApplicationPageContainerProps {
  step: SellerApplicationStep;
  style?: StyleProp<ViewStyle>;
  /** Room around the content; the bottom bar and the screen's edge add to it. */
  paddingVertical?: number;
  paddingHorizontal?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  renderBottomActionContents?: () => ReactNode;
  children?: ReactNode;
}

const pageViewed = {
  getStarted: 'sellerApplicationGetStartedPageViewed',
  accountInfo: 'sellerApplicationAccountInfoPageViewed',
  codeVerify: 'sellerApplicationCodeVerifyPageViewed',
  personalInfo: 'sellerApplicationPersonalInfoPageViewed',
  storeInfo: 'sellerApplicationStoreInfoPageViewed',
  finished: 'sellerApplicationSuccessPageViewed',
} as const;

/** A page of the application, with the step's button over its lower edge. */
export const SellerApplicationPageContainer = ({
  step,
  style,
  paddingVertical,
  paddingHorizontal,
  contentContainerStyle,
  renderBottomActionContents,
  children,
}: SellerApplicationPageContainerProps) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const { form, trackingParameters } = useSellerApplicationContext();
  const action = useSellerApplicationBottomAction(step);
  const [barHeight, setBarHeight] = useState(0);
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  useSellerApplicationStep(step);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is viewed once, when it opens
  useEffect(() => {
    AnalyticEvents.default[pageViewed[step]]({ platform: Platform.OS }, trackingParameters);
  }, []);
  return (
    <View style={[styles.page, style]}>
      <ScrollView
        showsVerticalScrollIndicator={Platform.OS === 'web'}
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => setContentHeight(height)}
        contentContainerStyle={[
          {
            paddingHorizontal: paddingHorizontal ?? rpx(20),
            paddingTop: paddingVertical ?? rpx(10),
            paddingBottom: paddingVertical ?? 0,
          },
          contentContainerStyle,
        ]}
      >
        {children}
        {/* Not a padding: browsers don't report that the content has grown by one. */}
        <View style={{ height: action ? barHeight + rpx(10) : bottom }} />
      </ScrollView>
      {action && (
        <BottomActionBar
          hasShade={contentHeight > visibleHeight}
          nextButtonText={action.actionText}
          nextButtonDisabled={!form.allValid}
          isLast={step === 'storeInfo'}
          onNext={() => void action.onNextPress()}
          onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
        >
          {renderBottomActionContents?.()}
        </BottomActionBar>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
