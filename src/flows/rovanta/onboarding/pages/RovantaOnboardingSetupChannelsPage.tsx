/*
 * Lists the channels that the setup has created or reused and lets the seller remove them again.
 * The list starts from the navigation params and then lives in the page's state, so a removal
 * shows up without reading the channels anew. Pressing the container's button marks the setup as
 * finished and opens the last page.
 */
import { useState } from 'react';
import { Platform, View } from 'react-native';
import { useLoading } from '@/components/actions/useLoading';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { withConfirmationAsync } from '@/components/modals/withConfirmationAsync';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { ChannelCell } from '@/flows/rovanta/onboarding/components/ChannelCell';
import { ExternalLink } from '@/flows/rovanta/onboarding/components/ExternalLink';
import { PageTexts } from '@/flows/rovanta/onboarding/components/PageTexts';
import { useRovantaUrls } from '@/flows/rovanta/onboarding/connections/rovantaUrls';
import type { SetupChannel } from '@/flows/rovanta/onboarding/connections/useSetupRovantaChannels';
import { RovantaOnboardingPageContainer } from '@/flows/rovanta/onboarding/frame/RovantaOnboardingPageContainer';
import type { RovantaOnboardingParamList } from '@/flows/rovanta/onboarding/useRovantaOnboardingNavigation';
import { PageIcon } from '@/flows/rovanta/PageIcon';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useRovantaService } from '@/services/postLinks/useRovantaService';

const SetupChannels = (params: RovantaOnboardingParamList['_setupChannels']) => {
  const { rpx } = useResponsiveContext();
  const { missingAccountsHelpUrl } = useRovantaUrls();
  const service = useRovantaService();
  const loading = useLoading();
  // The params give only the initial value, and later changes to them would not reset the list.
  // That suits the flow, which pushes a new page after each run of the setup.
  const [channels, setChannels] = useState(params.channels);

  const remove = async ({ id }: SetupChannel) => {
    const isConfirmed = await withConfirmationAsync({
      title: Platform.OS === 'web' ? '' : 'Confirm',
      message: 'Are you sure to remove this connection? ',
      confirmButtonText: 'Yes',
      cancelButtonText: 'No',
    });
    // Without a confirmation, nothing is sent and no loading state is shown.
    if (!isConfirmed) return;
    loading.show();
    // The channel leaves the list only after the service has deleted it, and a failure leaves the
    // list as it was. The updater filters the latest list, so removals may overlap: taking 1 and 2
    // out of [1, 2, 3] leaves [3] whichever finishes first.
    await service
      .channelsIdDelete({ id })
      .finally(loading.hide)
      .then(() => setChannels((all) => all.filter((channel) => channel.id !== id)), onErrorAlert);
  };
  return (
    <RovantaOnboardingPageContainer step="setupChannels">
      <PageIcon size={rpx(96)} style={{ alignSelf: 'center' }} />
      <PageTexts
        title={'Rovanta configuration \nis now completed'}
        message="Instagram Accounts have been connected to Rovanta "
      />
      <View style={{ gap: rpx(12), marginVertical: rpx(24) }}>
        {channels.map((channel, index) => (
          <ChannelCell key={channel.id} channel={channel} index={index} onRemove={remove} />
        ))}
      </View>
      <ExternalLink
        title="Missing Accounts? Learn More"
        url={missingAccountsHelpUrl}
        style={{ alignSelf: 'center' }}
      />
    </RovantaOnboardingPageContainer>
  );
};

export const RovantaOnboardingSetupChannelsPage = wrapNavigatorScreen(SetupChannels);
