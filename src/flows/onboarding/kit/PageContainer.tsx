import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PageFooter, type PageFooterProps } from './PageFooter';
import { PageHeader, type PageHeaderProps } from './PageHeader';
import { PressToDismissKeyboard } from './PressToDismissKeyboard';
import { ScrollingQuestion } from './ScrollingQuestion';

interface PageContainerProps
  extends Omit<PageHeaderProps, 'scaled' | 'style'>,
    Omit<PageFooterProps, 'scaled' | 'style'> {
  scaled?: Rpx;
  headerStyle?: PageHeaderProps['style'];
  hideFooter?: boolean;
  /** If this is a function, it is called with the page's scale. */
  children?: ReactNode | ((scaled: Rpx) => ReactNode);
}

/** Layout of a page with a question: the question on top, the buttons to continue at the bottom, above the keyboard. */
export const PageContainer = ({
  scaled,
  title,
  subTitle,
  titleStyle,
  subTitleStyle,
  headerStyle,
  canGoBack,
  onBackButtonPress,
  hideFooter = false,
  children,
  ...footer
}: PageContainerProps) => {
  const { rpx, dimens, isTablet } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const scale = scaled ?? rpx;
  const side = isTablet ? dimens.width / 5 : 0;
  return (
    <View style={[styles.fill, { paddingBottom: bottom }]}>
      <PressToDismissKeyboard />
      <KeyboardAvoidingView behavior="padding" style={styles.body}>
        <PressToDismissKeyboard />
        <ScrollingQuestion>
          <PressToDismissKeyboard />
          {(title !== undefined || canGoBack !== false) && (
            <PageHeader
              title={title}
              subTitle={subTitle}
              titleStyle={titleStyle}
              subTitleStyle={subTitleStyle}
              canGoBack={canGoBack}
              onBackButtonPress={onBackButtonPress}
              scaled={scale}
              style={headerStyle}
            />
          )}
          <View style={{ paddingHorizontal: side }}>
            {typeof children === 'function' ? children(scale) : children}
          </View>
        </ScrollingQuestion>
        {!hideFooter && (
          <PageFooter {...footer} scaled={scale} style={{ paddingHorizontal: side || scale(20) }} />
        )}
      </KeyboardAvoidingView>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flex: 1, justifyContent: 'space-between' },
});
