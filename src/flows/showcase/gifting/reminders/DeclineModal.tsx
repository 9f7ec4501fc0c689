import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface DeclineModalProps {
  onCancel: () => void;
  onDecline: () => void;
  isLoading: boolean;
}

export const DeclineModal = ({ onCancel, onDecline, isLoading }: DeclineModalProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.card, { padding: rpx(20), gap: rpx(12) }]}>
      <CloseIcon width={rpx(36)} height={rpx(36)} fill={Colors.Gray3} />
      <Typography.Title align="center">Are you sure?</Typography.Title>
      <Typography.Text align="center" size={rpx(13)} lineHeight={rpx(20)} color={Colors.Gray7}>
        You won’t be able to access this gift again. Are you sure you want to decline it?
      </Typography.Text>
      <Button
        title="Decline"
        whiteText
        backgroundColor={Colors.Gray8}
        loading={isLoading}
        onPress={onDecline}
        style={styles.button}
      />
      <Button title="Cancel" disabled={isLoading} onPress={onCancel} style={styles.button} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  button: { alignSelf: 'stretch' },
});
