import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import { type BreakDown, SendItemComponents } from './SendItemComponents';

interface SendItemConfirmationPageContentProps {
  listing: Listing;
  variantId: string | undefined;
  target: Profile;
  sendAsGift: boolean;
  breakDowns: BreakDown[];
  onConfirm: () => Promise<unknown>;
  /** Replaces "send" in the question. */
  label?: string;
}

/** Asks for a confirmation before an item is sent. */
export const SendItemConfirmationPageContent = ({
  listing,
  variantId,
  target,
  sendAsGift,
  breakDowns,
  onConfirm,
  label,
}: SendItemConfirmationPageContentProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useNavigation();
  // While the next page slides in, a second press would send the item once more.
  const { loading, onPromise: confirm } = useOnPromise(async () => navigation.isFocused() && onConfirm());
  const { Avatars, Description, PriceBreakDown } = SendItemComponents;
  return (
    <View style={styles.page}>
      <PanelScrollView contentContainerStyle={{ padding: rpx(20), paddingTop: rpx(30), gap: rpx(24) }}>
        <Avatars listing={listing} target={target} showGiftIcon={sendAsGift} />
        <Description
          label={label}
          sendAsGift={sendAsGift}
          variantId={variantId}
          listing={listing}
          target={target}
        />
      </PanelScrollView>
      <PanelBottomView style={{ gap: rpx(16) }}>
        <PriceBreakDown breakDowns={breakDowns} />
        <Button title="Confirm" loading={loading} onPress={confirm} />
        <SecondPressGuard />
      </PanelBottomView>
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
