import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { BillingAddress } from '@/api/models/money';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useFetch } from '@/services/async/useFetch';
import { useDebouncedValue } from '@/services/observables/useDebouncedValue';
import type { CardFields, CardState } from '@/services/payment/CardFields';
import { loadCardFields } from '@/services/payment/loadCardFields';
import { type CardVerification, requireSameCard } from './CardVerification';
import { type NewCardOptions, NewCardPanel } from './NewCardPanel';
import { useKeepCard } from './useKeepCard';

interface StripePurchaseNewPaymentProps extends NewCardOptions {
  verify?: CardVerification;
  onCreate: (created: {
    newPaymentId: string;
    name: string;
    billingAddress: BillingAddress;
  }) => Promise<unknown>;
}

/** In milliseconds. If the fields take longer, their script probably hangs. */
const USUAL_LOADING_TIME = 10_000;

/** The container for the payment provider's own card fields. */
const CardBox = ({ fields, onChange }: { fields: CardFields; onChange: (state: CardState) => void }) => {
  const { rpx } = useResponsiveContext();
  const place = useRef<View & HTMLElement>(null);
  useEffect(() => (place.current ? fields.element(place.current, onChange) : undefined), [fields, onChange]);
  return (
    <View ref={place} style={{ padding: rpx(12), borderRadius: rpx(8), backgroundColor: Colors.LayoutBG }} />
  );
};

/** The form for a new card in browsers: the provider's fields take the number, so the app never sees it. */
export const StripePurchaseNewPayment = ({ verify, onCreate, ...options }: StripePurchaseNewPaymentProps) => {
  const [{ status, result: fields }, reload] = useFetch(loadCardFields);
  const [attempt, setAttempt] = useState(1);
  // A script that hangs causes no error, so treat slow loading as a failure. If the script still loads, its fields
  // replace the message.
  const [slowAttempt] = useDebouncedValue({ input: attempt, initialValue: 0, duration: USUAL_LOADING_TIME });
  const hasFailed = status === 'error' || (status === 'loading' && slowAttempt === attempt);
  const retry = () => {
    setAttempt(attempt + 1);
    void reload();
  };
  const [card, setCard] = useState<CardState>();
  const [name, setName] = useState('');
  const keepCard = useKeepCard(verify?.paymentId);

  const save = async (billingAddress: BillingAddress) => {
    if (!fields) return;
    const token = await fields.tokenize({ name, billingAddress });
    requireSameCard(verify, token.last4);
    const newPaymentId = await keepCard({ name, billingAddress, stripeToken: token.id }, token.last4);
    await onCreate({ newPaymentId, name, billingAddress });
  };
  return (
    <NewCardPanel
      {...options}
      isTouched={name !== '' || card !== undefined}
      isCardComplete={!!name.trim() && !!card?.complete}
      onSave={save}
      cardFields={
        <>
          <Input
            value={name}
            onChangeText={setName}
            placeholder="Name on card"
            autoCapitalize="words"
            autoComplete="name"
            variant="noBackground"
          />
          {fields && (
            <View>
              <CardBox fields={fields} onChange={setCard} />
              <FieldMessage message={card?.error} />
            </View>
          )}
          {hasFailed && (
            <Typography.Text accessibilityRole="button" color={Colors.Red} onPress={retry}>
              Cards cannot be entered right now. Press here to try again.
            </Typography.Text>
          )}
        </>
      }
    />
  );
};
