import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { Button } from '@/components/buttons/Button';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { SwitchControl } from '@/components/switches/SwitchControl';
import { ShippingMode } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { PriceRow } from '@/flows/purchase/product/PriceRow';
import { ProductInfo } from '@/flows/purchase/product/ProductInfo';
import { VariantCell } from '@/flows/showcase/sendItem/VariantCell';
import type { FeeFeature } from './useFeeFeature';

interface SendItemPreviewPageContentProps {
  listing: Listing;
  quantity: number;
  receiver: Profile;
  variantId: string | undefined;
  onSelectVariant: (id: string) => void;
  /** Set if the item can be a gift. Without `setSendAsGift`, the switch is read-only. */
  gift?: { sendAsGift: boolean; setSendAsGift?: (sendAsGift: boolean) => void };
  fees: FeeFeature;
  onReselectReceiver: () => void;
  /** Missing while the host can't continue, for example because no variant is selected. */
  onNext?: () => Promise<unknown> | undefined;
}

const Section = ({ title, children }: { title: string; children?: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ gap: rpx(10) }}>
      <Typography.Text semiBold size={rpx(13)} lineHeight={rpx(18)}>
        {title}
      </Typography.Text>
      {children}
    </View>
  );
};

interface SwitchRowProps {
  title: string;
  on: boolean;
  onChange?: (on: boolean) => void;
}

const SwitchRow = ({ title, on, onChange }: SwitchRowProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { minHeight: rpx(36), opacity: onChange ? 1 : 0.5 }]}>
      <Typography.Text size={rpx(13)} lineHeight={rpx(18)} style={styles.filling}>
        {title}
      </Typography.Text>
      <SwitchControl aria-label={title} rounded on={on} onChange={onChange} />
    </View>
  );
};

/** Shows which item is sent to whom, and who pays for it. */
export const SendItemPreviewPageContent = ({
  listing,
  quantity,
  receiver,
  variantId,
  onSelectVariant,
  gift,
  fees,
  onReselectReceiver,
  onNext,
}: SendItemPreviewPageContentProps) => {
  const { rpx } = useResponsiveContext();
  const { format } = priceFormatter;
  const { loading, onPromise: next } = useOnPromise(() => onNext?.());
  const variants = listing.variants ?? [];
  const isGift = gift?.sendAsGift ?? false;
  return (
    <PanelScrollViewProvider>
      <PanelScrollView style={styles.page} contentContainerStyle={{ padding: rpx(15), gap: rpx(20) }}>
        <ProductInfo
          listing={listing}
          variantId={variantId}
          quantity={quantity}
          activeShippingMode={ShippingMode.Shipping}
          showExpandCollapseIcon={false}
          showSoldByInfo={false}
          style={[styles.frame, { borderRadius: rpx(10) }]}
        />
        {variants.some(({ hidden }) => !hidden) && (
          <Section title="Variants">
            <VariantCell
              variants={variants}
              selectedVariantId={variantId}
              onSelectVariant={({ id }) => onSelectVariant(id)}
            />
          </Section>
        )}
        <Section title="Send to">
          <TouchableOpacity
            accessibilityRole="button"
            onPress={onReselectReceiver}
            style={[styles.row, { gap: rpx(10) }]}
          >
            <UserOrNFTAvatar profile={receiver} nftUrl={receiver.nftImageUrl} size={rpx(30)} />
            <Typography.Text semiBold size={rpx(14)} numberOfLines={1} style={styles.filling}>
              {screenNameOrNicknameWithInitial(receiver)}
            </Typography.Text>
            <ChevronRightIcon fill={Colors.Gray8} />
          </TouchableOpacity>
        </Section>
        {gift && <SwitchRow title="Send as a free gift" on={isGift} onChange={gift.setSendAsGift} />}
        <Section title="Recipient will pay for:">
          <SwitchRow
            title={`Price (${format(fees.subtotal)})`}
            on={fees.shouldPaySubtotal}
            onChange={isGift ? undefined : fees.setShouldPaySubtotal}
          />
          <SwitchRow
            title={`Shipping estimate (${format(fees.shippingFee)})`}
            on={fees.shouldPayShippingFee}
            onChange={isGift ? undefined : fees.setShouldPayShippingFee}
          />
        </Section>
        <View style={[styles.prices, { paddingTop: rpx(6) }]}>
          <PriceRow title="Subtotal" subtitle={format(fees.due.subtotal)} />
          <PriceRow title="Shipping estimate" subtitle={format(fees.due.shippingFee)} />
          <PriceRow title="Tax" subtitle={isGift ? format(0) : 'based on buyer state'} />
        </View>
      </PanelScrollView>
      <PanelBottomView style={styles.bar}>
        <Button title="Next" disabled={!onNext} loading={loading} onPress={next} />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  filling: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  frame: { borderWidth: 1, borderColor: Colors.Gray10 },
  prices: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.Gray10 },
  bar: { backgroundColor: Colors.White },
});
