import { ScrollView, StyleSheet } from 'react-native';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { TouchableLink } from '@/components/buttons/TouchableLink';
import { StackLayout } from '@/components/layout/StackLayout';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { PurchaseConfirmationPreview } from '@/flows/purchase/summary/PurchaseConfirmationPreview';

interface GuestCheckoutConfirmModalContentProps {
  context: PurchaseContext;
  onConfirm?: () => Promise<unknown>;
  onCancel: () => void;
}

/** Lets a guest in a browser confirm the order before Apple Pay is charged. */
export const GuestCheckoutConfirmModalContent = ({
  context,
  onConfirm,
  onCancel,
}: GuestCheckoutConfirmModalContentProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <UserInterfaceIdiomProvider name="checkout" userInterfaceStyle="light">
      <StackLayout spacing={rpx(14)} alignItems="stretch" style={[styles.card, { padding: rpx(20) }]}>
        <Typography.Title align="center">Purchase Confirmation</Typography.Title>
        <Typography.Text size={rpx(12)} lineHeight={rpx(18)} align="center" color={Colors.Gray7}>
          Please confirm your order information below and then continue.
        </Typography.Text>
        <ScrollView style={styles.summary}>
          <PurchaseConfirmationPreview context={context} />
        </ScrollView>
        <AsyncButton title="Place Order" backgroundColor={Colors.Black} onPress={() => onConfirm?.()} />
        <TouchableLink text="Cancel" hitSlop={8} onPress={onCancel} textStyle={styles.cancel} />
      </StackLayout>
    </UserInterfaceIdiomProvider>
  );
};

const styles = StyleSheet.create({
  card: { maxWidth: 440, maxHeight: '90%', borderRadius: 16, backgroundColor: Colors.White },
  summary: { flexShrink: 1 },
  cancel: { textAlign: 'center', color: Colors.Gray7 },
});
