import { useMemo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { PickupAddress } from '@/api/models/records';
import { ArrowDownIcon } from '@/components/icons/ArrowDownIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { Typography } from '@/components/look/Typography';
import { formatAddress } from '@/domain/address/textsOfAddress';
import type { PickupPageName } from '@/flows/golive/GoLiveParamList';
import { SectionHeading } from '@/flows/golive/SectionHeading';
import { useGoLiveNavigation } from '@/flows/golive/useGoLiveNavigation';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { requireUserId } from '@/services/session/requireUserId';
import { getShowModeInfo, getSupportedShowModesWithInfo, ShowMode } from './ShowMode';
import { ShowModeDescription } from './ShowModeDescription';
import { ShowModeItem } from './ShowModeItem';
import type { DescriptionValues } from './showModeDescriptionAsSegments';
import { useDropList } from './useDropList';

const reports: Record<PickupPageName, (events: AnalyticEvents) => void> = {
  'manage-pickup-addresses': (events) => events.goLivePickupAddressManagementPageViewed(),
  'add-pickup-address': (events) => events.goLiveAddNewPickupAddressPageViewed(),
  'edit-pickup-address': (events) => events.goLiveEditPickupAddressPageViewed(),
};

interface ShowModeCellProps {
  mode: ShowMode;
  isPickupEnabled?: boolean;
  pickupAddress?: PickupAddress;
  onChange: (mode: ShowMode) => void;
  onPickupAddressSelected: (address: PickupAddress) => void;
}

export const ShowModeCell = ({
  mode,
  isPickupEnabled = false,
  pickupAddress,
  onChange,
  onPickupAddressSelected,
}: ShowModeCellProps) => {
  const { rpx } = useResponsiveContext();
  const { push } = useGoLiveNavigation();
  const list = useDropList();
  const info = getShowModeInfo(mode);
  const params = useMemo(
    (): DescriptionValues => ({
      pickupAddress: pickupAddress ? formatAddress(pickupAddress) : { type: 'static', text: 'none' },
    }),
    [pickupAddress],
  );
  const choose = (chosen: ShowMode) => {
    if (chosen !== mode) onChange(chosen);
    list.toggle();
  };
  const addAddress = () =>
    push('_addPickupAddress', {
      storeId: requireUserId(),
      onPageViewed: reports['add-pickup-address'],
    });
  const selectAddress = () =>
    push('_managePickupAddresses', {
      onAddressSelected: onPickupAddressSelected,
      onPageViewed: (events, page) => reports[page](events),
    });
  return (
    <View>
      <View style={styles.spread}>
        <SectionHeading title="Show Mode" />
        <TouchableOpacity
          accessibilityRole="link"
          onPress={selectAddress}
          hitSlop={8}
          style={{ marginTop: rpx(10) }}
        >
          <Typography.Text medium size={rpx(11)} color={Colors.Blue}>
            Select Pickup Address
          </Typography.Text>
        </TouchableOpacity>
      </View>
      <View style={[styles.card, { borderRadius: rpx(8) }]}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={list.isOpen}
          onPress={list.toggle}
          style={[styles.spread, { padding: rpx(14) }]}
        >
          <Typography.Text medium>
            {info.title}
            {info.isDefault && (
              <Typography.Text regular color={Colors.Gray7}>
                {' (default)'}
              </Typography.Text>
            )}
          </Typography.Text>
          <Animated.View style={list.arrowStyle}>
            <ArrowDownIcon width={rpx(24)} height={rpx(24)} />
          </Animated.View>
        </TouchableOpacity>
        <Animated.View style={[styles.frame, list.frameStyle]} aria-hidden={!list.isOpen}>
          <View style={styles.list} onLayout={list.onContentLayout} role="radiogroup">
            {getSupportedShowModesWithInfo(isPickupEnabled).map((showMode) => (
              <ShowModeItem
                key={showMode.mode}
                showMode={showMode}
                params={params}
                isSelected={showMode.mode === mode}
                disabled={!pickupAddress && showMode.mode !== ShowMode.Shipping}
                onPress={list.isOpen ? choose : undefined}
                onActionPress={list.isOpen ? addAddress : undefined}
              />
            ))}
          </View>
        </Animated.View>
      </View>
      {!list.isOpen && (
        <View style={{ marginTop: rpx(8) }}>
          <ShowModeDescription showMode={info} params={params} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  card: { ...Shadow1Style, backgroundColor: 'white' },
  frame: { overflow: 'hidden' },
  list: { position: 'absolute', top: 0, left: 0, right: 0 },
});
