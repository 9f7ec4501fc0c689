/*
 * Lists what the seller must set up with Meta before connecting, with links that the public config
 * can replace. The sections check nothing themselves. The page moves on when isActive from the
 * flow's context becomes true; until then the container's button either sends the setup email or
 * continues. The small link below that button copies the dashboard link, or sends the email again
 * once one has gone out.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SendRovantaEmailRequestActionEnum } from '@/api/enums/autoReply';
import { useLoading } from '@/components/actions/useLoading';
import { LinkButton } from '@/components/buttons/LinkButton';
import { FacebookCircleOutline, InstagramCircleOutline } from '@/components/icons/facebookIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { ExternalLink } from '@/flows/rovanta/onboarding/components/ExternalLink';
import { Section } from '@/flows/rovanta/onboarding/components/Section';
import {
  getRovantaSellerDashboardSetupUrl,
  useRovantaUrls,
} from '@/flows/rovanta/onboarding/connections/rovantaUrls';
import { RovantaOnboardingPageContainer } from '@/flows/rovanta/onboarding/frame/RovantaOnboardingPageContainer';
import { useRovantaOnboardingContext } from '@/flows/rovanta/onboarding/RovantaOnboardingContext';
import { useRovantaOnboardingNavigation } from '@/flows/rovanta/onboarding/useRovantaOnboardingNavigation';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { copyText } from '@/services/sharing/copyText';

/**
 * With both handlers in one `then`, onErrorAlert gets only a failed copy, not an error from
 * showing the message. Callers can ignore the returned promise when copying fails.
 */
const copyLink = (link: string, message: string) =>
  copyText(link).then(() => showAlert(message), onErrorAlert);

/** Skips this page as soon as the seller is connected, but not when the seller comes back to it. */
const useMoveOnWhenConnected = () => {
  const { isActive } = useRovantaOnboardingContext();
  const navigation = useRovantaOnboardingNavigation();
  useEffect(() => {
    // The effect depends on isActive and not on focus, so coming back while it is still true
    // doesn't run it again. The focus test is needed because the page stays mounted below later
    // ones, where a change to true must not navigate. A seller who is already connected when the
    // page opens is moved on at once.
    if (isActive && navigation.isFocused()) navigation.navigate('_setupConnections');
  }, [isActive, navigation]);
};

/**
 * Linking the accounts has to be done on a desktop, so this section offers the link for copying or
 * by email instead of opening it on the device.
 */
const BusinessManagerLinks = () => {
  const { storeService } = useServiceFactory();
  const { facebookBusinessManagerUrl: link } = useRovantaUrls();
  const loading = useLoading();
  const emailLink = () => {
    loading.show();
    // `finally` comes before `then`, so loading.hide runs before either alert is shown. The email
    // carries the same link that the copy button uses, including a replacement from the public
    // config.
    storeService
      .storeApiControllerSendRovantaEmails({
        sendRovantaEmailRequest: { action: SendRovantaEmailRequestActionEnum.LinkMetaAccount, link },
      })
      .finally(loading.hide)
      .then(
        () =>
          showAlert(
            'Email Sent!',
            'Please follow the link in your email to open Facebook Business Manager and connect your meta accounts!',
          ),
        onErrorAlert,
      );
  };
  return (
    <>
      <ExternalLink
        title="Copy Link and Use Desktop"
        onPress={() => copyLink(link, 'Facebook Business Manager link copied to your clipboard')}
      />
      <ExternalLink title="Email Link to me" onPress={emailLink} />
    </>
  );
};

/**
 * Shares setupEmailSent$ with the container's button. Once it is true, that button says "Continue"
 * and no longer sends anything, which leaves this link as the way to request another email.
 */
const SetupLinkButton = () => {
  const { setupEmailSent$, sendSetupEmail } = useRovantaOnboardingContext();
  const [isEmailSent] = useBehaviorSubject(setupEmailSent$);
  // Copying doesn't touch the flow's state, so the container's button keeps its text and action
  // afterwards.
  const copySetupLink = () =>
    copyLink(getRovantaSellerDashboardSetupUrl(), 'Seller dashboard setup link copied to your clipboard');
  return (
    <LinkButton
      title={isEmailSent ? 'Not receive email? Resend' : 'Copy Link'}
      onPress={isEmailSent ? sendSetupEmail : copySetupLink}
      hitSlop={8}
      style={{ alignSelf: 'center' }}
      textStyle={{ color: Colors.Gray5 }}
    />
  );
};

const StartHere = ({ url }: { url: string }) => (
  <ExternalLink title="Start Here" url={url} openUrlInExternalBrowser />
);

/**
 * The container's button is never disabled on this step. Whether the seller is ready changes what
 * a press does, not whether it is possible.
 */
const Prerequisites = () => {
  const { rpx } = useResponsiveContext();
  const urls = useRovantaUrls();
  useMoveOnWhenConnected();
  return (
    <RovantaOnboardingPageContainer
      step="prerequisites"
      beforeContents={
        <Typography.Text semiBold align="center" size={rpx(13)}>
          Completed the above steps?
        </Typography.Text>
      }
      afterContents={<SetupLinkButton />}
    >
      <View style={{ gap: rpx(20) }}>
        <Typography.Text semiBold align="center">
          Please complete Meta prerequisites to enable Comment Automation.
        </Typography.Text>
        <Section
          icons={[FacebookCircleOutline]}
          title="You need a Facebook Business Page"
          body="A Facebook business page is needed to grant access to Meta’s AI permissions. If you do not have a Facebook page you need to create one."
        >
          <StartHere url={urls.facebookBusinessPageHelpUrl} />
        </Section>
        <Section
          icons={[InstagramCircleOutline]}
          title="Instagram Creator or Business Account"
          body="Make sure you convert your Instagram account to be a Creator or Business account."
        >
          <StartHere url={urls.instagramProfessionalAccountHelpUrl} />
        </Section>
        <Section
          icons={[InstagramCircleOutline]}
          title="Enable Instagram DM's"
          body="Your Instagram account must have DM's enabled."
        >
          <StartHere url={urls.instagramEnableDMsHelpUrl} />
        </Section>
        <Section
          icons={[FacebookCircleOutline, InstagramCircleOutline]}
          title="Link Your Meta Accounts"
          body="Connect your Instagram account to your Facebook business page. You need to do this in Meta Business Manager on a desktop."
        >
          <BusinessManagerLinks />
        </Section>
        <Typography.Text align="center" size={rpx(12)} color={Colors.Gray5}>
          Once you are done with the above steps please come back to this screen and continue.
        </Typography.Text>
      </View>
    </RovantaOnboardingPageContainer>
  );
};

export const RovantaOnboardingPrerequisitesPage = wrapNavigatorScreen(Prerequisites);
