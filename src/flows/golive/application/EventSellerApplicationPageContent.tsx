import { StyleSheet, View } from 'react-native';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { Markdown } from '@/components/markdown/Markdown';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { useShowPurchaseFailure } from '@/flows/purchase/result/useShowPurchaseFailure';
import { cloud } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId } from '@/services/session/currentUserId';
import { eventShowQuery } from '@/services/shows/showDocuments';

type Params = ShowCaseActionParamList['_applicationDetail'];

const readEvent = async (eventId: string) => (await eventShowQuery(eventId).get()).data();

/**
 * Applies, then returns the event. Returns undefined if only reading the event fails, so that the seller isn't asked to
 * apply again.
 */
const apply = async ({ eventId, template }: Params) => {
  const create = cloud.functions.httpsCallable('sellerApplication-create');
  await create({ eventId, id: template.id, sellerId: currentUserId() });
  return readEvent(eventId).catch((failure: unknown) => {
    onErrorIgnore(failure);
    return undefined;
  });
};

/** Describes one way for a seller to join an event, and submits the application. */
const EventSellerApplicationPageContent = (params: Params) => {
  const { rpx } = useResponsiveContext();
  const { image, name, id, description } = params.template;
  const navigation = useShowCaseActionScreensNavigation();
  const { loading, onPromise } = useOnPromise(
    async () => {
      const event = await apply(params);
      navigation.replace('_purchaseSuccess', {
        type: 'eventApplication',
        eventTemplate: params.template,
        event: event && { ...event, id: params.eventId },
      });
    },
    { onError: useShowPurchaseFailure() },
  );
  return (
    <View style={styles.page}>
      <PanelScrollView>
        <KesImage
          uri={image}
          accessibilityLabel="product image"
          style={{ width: '100%', height: rpx(205), backgroundColor: Colors.Gray5 }}
        />
        <View style={{ margin: rpx(20), gap: rpx(6) }}>
          <Typography.Text semiBold role="heading" size={rpx(18)} color={Colors.Black}>
            {name}
          </Typography.Text>
          <Typography.Text size={rpx(12)} color={Colors.Gray4}>
            {id}
          </Typography.Text>
          <Markdown text={description ?? ''} />
        </View>
      </PanelScrollView>
      <PanelBottomView>
        <Button title="Submit" loading={loading} onPress={onPromise} />
      </PanelBottomView>
    </View>
  );
};
export default EventSellerApplicationPageContent;

const styles = StyleSheet.create({ page: { flex: 1 } });
