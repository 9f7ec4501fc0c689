import { randomBytes } from 'node:crypto';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { SavedCreditCard } from '@/domain/payment/PaymentMethod';
import { testCardOfToken } from '@/wire/testCards';
import { Timestamp } from '@/wire/values';
import { keepBillingAddress } from './billingAddresses';

const cardPath = (uid: string, id: string) => `payments/${uid}/creditCards/${id}`;
const idOf = (kind: string) => `${kind}_${randomBytes(12).toString('hex')}`;
const readName = (name: string) =>
  name.trim() || refuse('INVALID_ARGUMENT', 'The name on the card is missing.');

/** Returns the details of the card behind a token. The card service doesn't reveal the full number. */
const readToken = (documents: Documents, token: string) => {
  const card = testCardOfToken(token);
  if (!card) return refuse('INVALID_ARGUMENT', 'This card could not be read. Please enter it again.');
  if (card.refusal) return refuse('FAILED_PRECONDITION', card.refusal);
  const { imageUrl = null } = documents.get(`cardBrands/${card.brand}`) ?? {};
  return { type: card.brand, last4digits: card.last4, imageUrl, stripePaymentMethodId: idOf('pm') };
};

const requireCard = (documents: Documents, uid: string, id: string) =>
  documents.get(cardPath(uid, id)) ?? refuse('NOT_FOUND', 'This card is no longer on file.');

export const paymentHandlers: Handlers = {
  paymentApiControllerAddPaymentMethodV2: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    const { name, billingAddress, stripeToken } = params.addPaymentMethodRequestV2;
    const card = { name: readName(name), ...readToken(documents, stripeToken) };
    keepBillingAddress(documents, uid, billingAddress);
    // Start the id with the time, so that the oldest card comes first: cards are listed by id, and the first one pays
    // if none is the default.
    const id = `${Date.now()}-${idOf('card')}`;
    documents.set(cardPath(uid, id), { ...card, createdAt: Timestamp.now() });
    return { id };
  },

  paymentApiControllerUpdatePaymentMethodProvider: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    const { name, billingAddress, stripeToken } = params.updatePaymentMethodProviderRequest;
    const { last4digits } = requireCard(documents, uid, params.paymentId);
    const card = { name: readName(name), ...readToken(documents, stripeToken) };
    if (card.last4digits !== last4digits) refuse('INVALID_ARGUMENT', 'This is another card.');
    keepBillingAddress(documents, uid, billingAddress);
    documents.update(cardPath(uid, params.paymentId), card);
  },

  paymentApiControllerRemovePaymentMethod: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    requireCard(documents, uid, params.paymentId);
    documents.delete(cardPath(uid, params.paymentId));
  },

  /** Finds the saved card that matches a token: a card from the phone's wallet may be saved already. */
  paymentApiControllerGetPaymentMethodByCardToken: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    const card = testCardOfToken(params.cardToken);
    const cards = documents
      .list(`payments/${uid}/creditCards`)
      .map(({ data }) => data as Partial<SavedCreditCard>);
    const known = cards.find(({ type, last4digits }) => type === card?.brand && last4digits === card?.last4);
    return { paymentMethodId: known?.stripePaymentMethodId };
  },
};
