import { Platform } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { openWebPage } from '@/components/platform/openWebPage';
import { kPrivacyPolicyUrl, kTermsOfServiceUrl } from '@/domain/constants';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

type LinkEvent =
  | 'sellerApplicationTermsAndConditionsLinkPressed'
  | 'sellerApplicationPrivacyPolicyLinkPressed'
  | 'sellerApplicationMutualArbitrationAgreementLinkPressed';

const LegalLink = ({ text, url, event }: { text: string; url: string; event: LinkEvent }) => (
  <Typography.Text
    role="link"
    color="#CF0"
    onPress={() => {
      AnalyticEvents.default[event]({ platform: Platform.OS });
      openWebPage(url, { width: 1024, height: 768 }).catch(onErrorAlert);
    }}
  >
    {text}
  </Typography.Text>
);

/** What the applicant agrees to by pressing the button above. */
export const BottomActionFooter = () => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text align="center" size={rpx(10)} lineHeight={rpx(16)} color="#fff" mt={rpx(8)}>
      By clicking here, I agree to the{' '}
      <LegalLink
        text="Terms of Service"
        url={kTermsOfServiceUrl}
        event="sellerApplicationTermsAndConditionsLinkPressed"
      />
      ,{' '}
      <LegalLink
        text="Privacy Policy"
        url={kPrivacyPolicyUrl}
        event="sellerApplicationPrivacyPolicyLinkPressed"
      />{' '}
      and{' '}
      <LegalLink
        text="Mutual Arbitration Agreement"
        url={kTermsOfServiceUrl}
        event="sellerApplicationMutualArbitrationAgreementLinkPressed"
      />
      .
    </Typography.Text>
  );
};
