import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import AppModal from '@/components/modals/AppModal';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { AuctionActionButton } from '@/flows/showcase/auction/button/AuctionActionButton';
import { GavelDrawing } from './GavelDrawing';

/** In windows lower than this, the drawing would push the buttons out of view. */
const LEAST_HEIGHT_FOR_DRAWING = 480;

interface FirstBidConfirmationProps {
  price: number;
  productName?: string;
  onDismiss: () => void;
  onConfirm: () => void;
}

/** A bid is binding, so a user's first one in each show must be confirmed. */
export const FirstBidConfirmation = ({
  price,
  productName = '',
  onDismiss,
  onConfirm,
}: FirstBidConfirmationProps) => {
  const isLow = useWindowDimensions().height < LEAST_HEIGHT_FOR_DRAWING;
  return (
    <AppModal visible onDismiss={onDismiss}>
      <View style={styles.card}>
        {!isLow && <GavelDrawing size={88} />}
        <Typography.H3 align="center" mt={16}>
          Are you sure you want to make a bid?
        </Typography.H3>
        <Typography.Text align="center" mt={8} mb={20} color={Colors.Gray2}>
          You are about to submit a bid for{' '}
          <Typography.Text bold color={Colors.Black}>
            {priceFormatter.format(price)}
          </Typography.Text>{' '}
          for{' '}
          <Typography.Text bold color={Colors.Black}>
            {productName}
          </Typography.Text>
          , is this correct?
        </Typography.Text>
        <View style={styles.answers}>
          <Button
            title="Nevermind"
            backgroundColor={Colors.Gray4}
            onPress={onDismiss}
            style={styles.answer}
          />
          <AuctionActionButton text="Yes, send my bid" onPress={onConfirm} style={styles.answer} />
          {/* The buttons appear where a price was just pressed. */}
          <SecondPressGuard />
        </View>
      </View>
    </AppModal>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: 24 },
  answers: { alignSelf: 'stretch', gap: 10 },
  answer: { alignSelf: 'stretch', height: 50, borderRadius: 25 },
});
