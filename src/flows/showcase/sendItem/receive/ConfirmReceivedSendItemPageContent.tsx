import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { Relationship } from '@/appComponents/gifts/Relationship';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { LinkButton } from '@/components/buttons/LinkButton';
import { LoadableButton } from '@/components/buttons/LoadableButton';
import type { VariantButtonProps } from '@/components/buttons/VariantButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { CentralizedScrollView } from '@/components/lists/CentralizedScrollView';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import type { Listing } from '@/domain/listing/Listing';
import type { Store } from '@/domain/show/Store';
import { SendIconForRelationship } from './SendIconForRelationship';

interface ConfirmReceivedSendItemPageContentProps {
  listing: Listing;
  /** If set, the variant's name is shown after the listing's. */
  variantId?: string | null;
  /** The store that has sent the item. */
  storeFront: Store;
  AcceptVariant?: VariantButtonProps['Variant'];
  onDecline: () => Promise<unknown>;
  onAccept: () => Promise<unknown>;
}

const inPanel = (props: ScrollViewProps) => <PanelScrollView {...props} />;

/** Shows a viewer the item that the host has sent, with buttons to accept or decline it. */
export const ConfirmReceivedSendItemPageContent = ({
  listing,
  variantId,
  storeFront,
  AcceptVariant,
  onDecline,
  onAccept,
}: ConfirmReceivedSendItemPageContentProps) => {
  const { rpx } = useResponsiveContext();
  const decline = useOnPromise(onDecline);
  const accept = useOnPromise(onAccept);
  const variant = variantId && listing.variants?.find(({ id }) => id === variantId);
  return (
    <View style={styles.page}>
      <CentralizedScrollView
        renderScrollView={inPanel}
        style={styles.page}
        contentContainerStyle={{ padding: rpx(20), gap: rpx(28) }}
      >
        <Relationship
          spacing={6}
          first={<Relationship.Avatar profile={storeFront.profile} />}
          icon={<SendIconForRelationship style={styles.overlapping} />}
          second={<Relationship.Listing listing={listing} />}
        />
        <Typography.Text align="center" size={rpx(15)} lineHeight={rpx(23)}>
          <Typography.Text bold>{storeFront.name}</Typography.Text>
          {' is sending you a '}
          <Typography.Text bold>
            {listing.name}
            {variant && ` (${variant.name})`}
          </Typography.Text>
        </Typography.Text>
      </CentralizedScrollView>
      <PanelBottomView style={{ gap: rpx(12) }}>
        <LinkButton
          title={decline.loading ? 'Declining...' : 'Kindly Decline'}
          textDecorationLine="none"
          textStyle={{ color: Colors.Gray7 }}
          onPress={decline.loading ? undefined : decline.onPromise}
          style={styles.decline}
        />
        <LoadableButton Variant={AcceptVariant} loading={accept.loading} onPress={accept.onPromise}>
          Accept
        </LoadableButton>
      </PanelBottomView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  overlapping: { marginHorizontal: -22 },
  decline: { alignSelf: 'center', paddingVertical: 6 },
});
