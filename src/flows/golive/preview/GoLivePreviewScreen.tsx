import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { PickupAddress } from '@/api/models/records';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { GoLivePreviewParams } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { EventSelectionCell } from '@/flows/golive/events/EventSelectionCell';
import { PracticeMode } from '@/flows/golive/PracticeMode';
import { SectionHeading } from '@/flows/golive/SectionHeading';
import { ShowModeCell } from '@/flows/golive/showMode/ShowModeCell';
import { useGoLiveNavigation } from '@/flows/golive/useGoLiveNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { GatedShowToggle } from './GatedShowToggle';
import { UpcomingShowCell } from './UpcomingShowCell';
import { useCreateLiveStream } from './useCreateLiveStream';
import { useDefaultPickupAddress } from './useDefaultPickupAddress';
import { useGoLiveForm } from './useGoLiveForm';
import { useHostCapabilities } from './useHostCapabilities';

const GoLivePreview = ({ upcomingShowId, onPageViewed }: GoLivePreviewParams) => {
  const { rpx } = useResponsiveContext();
  const navigation = useGoLiveNavigation();
  const { isPickupEnabled, hasNftGate, hasPatreonGate } = useHostCapabilities();
  const { form, upcomingShows, pickUpcomingShow, isChoiceKnown } = useGoLiveForm(
    isPickupEnabled,
    upcomingShowId,
  );
  const [openedAt] = useState(() => new Date());
  const [chosenAddress, setChosenAddress] = useState<PickupAddress>();
  const defaultAddress = useDefaultPickupAddress();
  const pickupAddress = chosenAddress ?? defaultAddress;
  const { value, update, valid } = form;
  const { create, validateShippingMode, loading } = useCreateLiveStream(value, pickupAddress?.id);
  usePageViewTracking((events) => {
    if (!onPageViewed?.(events)) events.goLiveShowInfoPageViewed();
  });

  const goOn = () => {
    if (!validateShippingMode()) return;
    if (value.event.length || value.practiceMode) return void create();
    navigation.push('_eventWarning', {
      finish: () => {
        // Wait for the warning to close: the show's page must replace this form in the browser's history.
        const stop = navigation.addListener('focus', () => {
          stop();
          void create();
        });
        navigation.goBack();
      },
    });
  };
  return (
    <PanelScrollViewProvider>
      <PanelScrollView
        style={{ flex: 1 }}
        contentContainerStyle={{ paddingHorizontal: rpx(20), paddingBottom: rpx(20) }}
        keyboardShouldPersistTaps="handled"
      >
        {upcomingShows.length > 0 && (
          <>
            <Typography.Text color={Colors.Gray7} mt={rpx(8)}>
              Select an upcoming show or create a new show below
            </Typography.Text>
            <SectionHeading title="Upcoming shows" />
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              style={{ marginHorizontal: rpx(-20) }}
              contentContainerStyle={{ gap: rpx(10), paddingHorizontal: rpx(20) }}
            >
              {upcomingShows.map((show) => (
                <UpcomingShowCell
                  key={show.id}
                  upcoming={show}
                  selected={show.id === value.upcomingShow?.id}
                  onPress={pickUpcomingShow}
                />
              ))}
            </ScrollView>
          </>
        )}
        <SectionHeading title="Show details" />
        <Input value={value.title} onChangeText={update.title} placeholder="Show title" />
        {hasNftGate && (
          <GatedShowToggle
            title="NFT Gate"
            value={value.isNftGated}
            update={(isOn) => {
              if (isOn) update.isPatreonGated(false);
              update.isNftGated(isOn);
            }}
          />
        )}
        {hasPatreonGate && (
          <GatedShowToggle
            title="Patreon Gate"
            value={value.isPatreonGated}
            update={(isOn) => {
              if (isOn) update.isNftGated(false);
              update.isPatreonGated(isOn);
            }}
          />
        )}
        <PracticeMode value={value.practiceMode} update={update.practiceMode} />
        {isPickupEnabled && (
          <ShowModeCell
            mode={value.showMode}
            isPickupEnabled
            pickupAddress={pickupAddress}
            onChange={update.showMode}
            onPickupAddressSelected={setChosenAddress}
          />
        )}
        <EventSelectionCell value={value.event} update={update.event} valid={valid.event} date={openedAt} />
      </PanelScrollView>
      <PanelBottomView style={{ paddingHorizontal: rpx(20) }}>
        <Button title="Next" disabled={!form.allValid || !isChoiceKnown} loading={loading} onPress={goOn} />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};

export const GoLivePreviewScreen = wrapNavigatorScreen(GoLivePreview, { title: 'Start a Live Show' });
