import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { openInBrowser } from '@/flows/rovanta/openInBrowser';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

interface PreviewCardProps {
  imageUri: string;
  description: string;
  buttonText: string;
  buttonURL?: string;
}

/** A preview of the direct message that commenters will get. */
export const PreviewCard = ({ imageUri, description, buttonText, buttonURL }: PreviewCardProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.card, { borderRadius: rpx(16) }]}>
      <KesImage uri={imageUri} alt="The message's picture" style={styles.picture} />
      <View style={[styles.panel, { padding: rpx(14), gap: rpx(12) }]}>
        {!!description && (
          <Typography.Text semiBold color={Colors.White}>
            {description}
          </Typography.Text>
        )}
        <Button
          title={buttonText}
          backgroundColor={Colors.Gray2}
          onPress={() => buttonURL && openInBrowser(buttonURL).catch(onErrorAlert)}
          style={{ minHeight: rpx(42), borderRadius: rpx(10) }}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 1, borderColor: Colors.Gray10 },
  picture: { width: '100%', aspectRatio: 1.25, backgroundColor: Colors.LayoutBG },
  panel: { backgroundColor: Colors.Gray1 },
});
