import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { spx } from '@/components/forms/spx';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { FontFamily } from '@/components/look/FontFamily';
import { kPrivacyPolicyUrl, kTermsOfServiceUrl } from '@/domain/constants';
import { LinkButton } from './LinkButton';
import { NextButton } from './NextButton';
import { PressToDismissKeyboard } from './PressToDismissKeyboard';
import { SkipButton } from './SkipButton';

export interface PageFooterProps {
  showTermsPrivacyStatement?: boolean;
  showSkipButton?: boolean;
  isNextButtonDisabled?: boolean;
  isNextButtonLoading?: boolean;
  onNextButtonPress?: () => void;
  onSkipButtonPress?: () => void;
  scaled?: Rpx;
  style?: StyleProp<ViewStyle>;
}

/** The buttons to skip the page or to continue. */
export const PageFooter = ({
  showTermsPrivacyStatement,
  showSkipButton,
  isNextButtonDisabled,
  isNextButtonLoading,
  onNextButtonPress,
  onSkipButtonPress,
  scaled = spx,
  style,
}: PageFooterProps) => (
  <View style={[styles.footer, { marginBottom: scaled(showTermsPrivacyStatement ? 15 : 25) }, style]}>
    <PressToDismissKeyboard />
    {showSkipButton && (
      <SkipButton scaled={scaled} onPress={onSkipButtonPress} style={{ marginBottom: scaled(8) }} />
    )}
    <NextButton
      scaled={scaled}
      disabled={isNextButtonDisabled}
      loading={isNextButtonLoading}
      onPress={onNextButtonPress}
    />
    {showTermsPrivacyStatement && <TermsPrivacyStatement scaled={scaled} />}
    <SecondPressGuard duration={500} />
  </View>
);

const TermsPrivacyStatement = ({ scaled }: { scaled: Rpx }) => {
  const text = [styles.text, { fontSize: scaled(12), lineHeight: scaled(18) }];
  return (
    <>
      <View style={[styles.row, { marginTop: scaled(9.5) }]}>
        <Text style={text}>By continuing, you accept our </Text>
        <LinkButton scaled={scaled} text="Terms of Service" url={kTermsOfServiceUrl} />
      </View>
      <View style={styles.row}>
        <Text style={text}>and </Text>
        <LinkButton scaled={scaled} text="Privacy Policy" url={kPrivacyPolicyUrl} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  footer: { justifyContent: 'flex-end' },
  row: { flexDirection: 'row', justifyContent: 'center' },
  text: { color: '#8c8c8c', fontFamily: FontFamily.Normal },
});
