import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCallbackWithPresentSellerOnboardingWhenNeeded } from '@/appComponents/sellerOnboarding/presentSellerOnboarding';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { openWebPage } from '@/components/platform/openWebPage';
import { Panel } from '@/components/sheets/Panel';
import { kShopifyDomainSuffix } from '@/domain/constants';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { openWhenKnown } from '@/services/linking/openWhenKnown';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { ShopifyMark } from './ShopifyMark';

/** Opens the shop's own page, where the seller allows the connection. The server handles the rest. */
const ShopifyConnectPage = () => {
  const { rpx } = useResponsiveContext();
  const { shopifyService } = useServiceFactory();
  const [name, setName] = useState('');
  usePageViewTracking((events) => events.sellerInventoryShopifyImportPageViewed());
  const { loading, onPromise: connectShopify } = useOnPromise(async () => {
    const asking = shopifyService.shopifyApiControllerGenerateOneTimeUUID({
      sellerId: requireUserId(),
      oneTimeUUIDRequestDto: { shopName: name + kShopifyDomainSuffix },
    });
    await openWhenKnown(
      asking.then(({ authUrl }) => authUrl),
      openWebPage,
    );
  });
  const connect = useCallbackWithPresentSellerOnboardingWhenNeeded(connectShopify);
  return (
    <Panel bar={<Button title="Connect" disabled={!name} loading={loading} onPress={connect} />}>
      <View style={[styles.row, styles.logo, { marginVertical: rpx(36), gap: rpx(8) }]}>
        <ShopifyMark size={rpx(52)} />
        <Typography.H1 italic size={rpx(32)}>
          Shopify
        </Typography.H1>
      </View>
      <Typography.SectionHeader role="heading" mb={rpx(8)}>
        Store Name
      </Typography.SectionHeader>
      <View style={[styles.row, { gap: rpx(6) }]}>
        <Input
          aria-label="Store Name"
          placeholder="example"
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          value={name}
          onChangeText={setName}
          style={{ width: rpx(100) }}
          inputStyle={styles.name}
        />
        <Typography.Text medium>{kShopifyDomainSuffix}</Typography.Text>
      </View>
    </Panel>
  );
};
export default ShopifyConnectPage;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { alignSelf: 'center' },
  name: { textAlign: 'right' },
});
