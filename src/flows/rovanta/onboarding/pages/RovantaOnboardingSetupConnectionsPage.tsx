/*
 * Shows how far the seller's connection has got: a failure, a wait or the checklist. Channels are
 * loaded only when the profile's status is Success and isActive is true as well, since the status
 * alone doesn't prove that the connections still work. Pressing the container's button then
 * creates the channels.
 */
import { ErrorCircleIcon } from '@/components/icons/ErrorCircleIcon';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { RovantaConnectionStatus } from '@/domain/enums/sellerTools';
import { Connections } from '@/flows/rovanta/onboarding/components/Connections';
import { PageTexts } from '@/flows/rovanta/onboarding/components/PageTexts';
import { RovantaActivityIndicator } from '@/flows/rovanta/onboarding/components/RovantaActivityIndicator';
import { arePrerequisitesMet } from '@/flows/rovanta/onboarding/connections/rovantaChannelListItems';
import { useRovantaAvailableChannels } from '@/flows/rovanta/onboarding/connections/useRovantaAvailableChannels';
import { useRovantaConnectionStatus } from '@/flows/rovanta/onboarding/connections/useRovantaConnectionStatus';
import { RovantaOnboardingPageContainer } from '@/flows/rovanta/onboarding/frame/RovantaOnboardingPageContainer';
import { useRovantaOnboardingContext } from '@/flows/rovanta/onboarding/RovantaOnboardingContext';

const AuthorizingContent = () => (
  <RovantaActivityIndicator
    title="Authorizing Content"
    message="This might take a second. The page will reload once the connection is made."
  />
);

const ConnectionFailure = () => {
  const { rpx } = useResponsiveContext();
  return (
    <Center role="alert" style={{ flexGrow: 1 }}>
      <ErrorCircleIcon size={rpx(96)} fill={Colors.Gray2} />
      <PageTexts message="Oops! An error ocurred while setting up the connection. Please try connecting again in seller dashboard!" />
    </Center>
  );
};

const SetupConnections = () => {
  const { isActive } = useRovantaOnboardingContext();
  const status = useRovantaConnectionStatus();
  const isAuthorized = status === RovantaConnectionStatus.Success;
  const isConnected = isAuthorized && !!isActive;
  const { loading, availableChannels } = useRovantaAvailableChannels(isConnected);
  // `loading` stays true while isConnected is false, so it can't tell alone whether there is an
  // answer. An isActive of null means that no connection exists, and the checklist appears with
  // nothing available. With undefined or false the waiting message remains.
  const isKnown = isConnected ? !loading : isAuthorized && isActive === null;
  const renderBody = () => {
    // An error status comes first, whatever isActive says.
    if (status === RovantaConnectionStatus.Error) return <ConnectionFailure />;
    return isKnown ? <Connections channels={availableChannels ?? []} /> : <AuthorizingContent />;
  };
  // If the connections couldn't be read, availableChannels is undefined and the button is hidden.
  // An empty list keeps the button visible but disabled, as the page and account rows are
  // unchecked.
  return (
    <RovantaOnboardingPageContainer
      step="setupConnections"
      shouldShowBottomAction={isConnected && !!availableChannels}
      nextButtonDisabled={!arePrerequisitesMet(availableChannels ?? [])}
    >
      {renderBody()}
    </RovantaOnboardingPageContainer>
  );
};

export const RovantaOnboardingSetupConnectionsPage = wrapNavigatorScreen(SetupConnections);
