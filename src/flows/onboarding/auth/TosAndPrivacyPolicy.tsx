import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { openWebPage } from '@/components/platform/openWebPage';
import { kPrivacyPolicyUrl, kTermsOfServiceUrl } from '@/domain/constants';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

const LegalLink = ({ text, url }: { text: string; url: string }) => {
  const { primaryDarkColor } = useTheme().colors;
  return (
    <Typography.Text
      accessibilityRole="link"
      color={primaryDarkColor}
      decorationLine="underline"
      onPress={() => openWebPage(url).catch(onErrorAlert)}
    >
      {text}
    </Typography.Text>
  );
};

export const TosAndPrivacyPolicy = memo(({ style }: { style?: StyleProp<TextStyle> }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text
      semiBold
      align="center"
      size={rpx(12)}
      lineHeight={rpx(18)}
      color="#4a4a4a"
      style={style}
    >
      By continuing, you agree to our{' \n'}
      <LegalLink text="terms of service" url={kTermsOfServiceUrl} /> and{' '}
      <LegalLink text="privacy policy" url={kPrivacyPolicyUrl} />
    </Typography.Text>
  );
});
