import type { AddPaymentMethodRequestV2, UpdatePaymentMethodProviderRequest } from '@/api/models/money';
import { body, del, get, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class PaymentApi extends resource({
  paymentApiControllerAddPaymentMethod: post('/v1/users/{userId}/payment-methods', {
    addPaymentMethodRequest: body(),
  }).json(),
  paymentApiControllerAddPaymentMethodV2: post('/v2/users/{userId}/payment-methods', {
    addPaymentMethodRequestV2: body<AddPaymentMethodRequestV2>(),
  }).json<{ id: string }>(),
  paymentApiControllerCreateAccountLink: post('/v1/users/{userId}/stripe-account-link', {
    createAccountLinkRequest: body(),
  }).json(),
  paymentApiControllerCreatePaymentMethodSecret: post('/v3/users/{userId}:createPaymentMethodSecret').json(),
  paymentApiControllerEditPaymentMethod: post(
    '/v1/users/{userId}/payment-methods/{paymentId}:setBillingAddress',
    { setPaymentMethodBillingAddressRequest: body() },
  ).json(),
  paymentApiControllerGenerateBraintreeToken: post('/v1/braintree:create-token').json(),
  paymentApiControllerGetPaymentMethodByCardToken: get('/v1/users/{userId}/payment-method/{cardToken}').json<{
    paymentMethodId?: string | null;
  }>(),
  paymentApiControllerGetPaymentMethods: get('/v1/users/{userId}/payment-methods').json(),
  paymentApiControllerRemovePaymentMethod: del('/v1/users/{userId}/payment-methods/{paymentId}'),
  paymentApiControllerUpdatePaymentMethodProvider: post(
    '/v1/users/{userId}/payment-methods/{paymentId}:updateProvider',
    { updatePaymentMethodProviderRequest: body<UpdatePaymentMethodProviderRequest>() },
  ),
}) {}
