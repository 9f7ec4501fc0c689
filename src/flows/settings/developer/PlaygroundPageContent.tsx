import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import {
  type PurchaseAnimationHandle,
  PurchaseAnimationView,
} from '@/components/platform/PurchaseAnimationView';
import { appEnvironment } from '@/services/environment';

const avatar = appEnvironment.sampleAvatar;

/** Plays the animation of a purchase without a show. */
const PlaygroundPageContent = () => {
  const animation = useRef<PurchaseAnimationHandle>(null);
  return (
    <View style={styles.page}>
      <Button
        title="TEST"
        onPress={() =>
          animation.current?.animate({
            buyerAvatarURL: avatar,
            sellerAvatarURL: avatar,
            buyerName: 'Hello World',
            sellerName: 'Test There',
            count: 12,
          })
        }
      />
      <View style={styles.stage}>
        <PurchaseAnimationView ref={animation} />
      </View>
    </View>
  );
};
export default PlaygroundPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', padding: 15 },
  stage: { flex: 1, alignSelf: 'stretch' },
});
