import type { RefundOrCancel, UpdateOrderPickupStatusDtoPickupStatusEnum } from '@/api/enums/orderStatuses';
import type { ProcessingFeePayer } from '@/api/enums/refunds';
import type { RequestedShippingMethod } from '@/api/enums/shippingMethods';
import type { SortOrder } from '@/api/enums/sorting';
import type { PatchShipmentTrackingRecordItemRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { AdminOrSeller } from '@/api/enums/users';
import type {
  CreateOrderDtoV2,
  OrderDetail,
  OrderPreview,
  OrderRefundRecord,
  PreviewOrderDto,
  TrackingRecord,
} from '@/api/models/orders';
import type { Patch } from '@/api/models/records';
import {
  body,
  boolean,
  get,
  header,
  manyOf,
  oneOf,
  optionalBody,
  patch,
  post,
  put,
  required,
  text,
  texts,
} from '@/api/operation';
import { resource } from '@/api/resource';

export class OrderApi extends resource({
  orderApiControllerAcceptGifting: put('/v1/orders/{orderId}:accept-gifting'),
  orderApiControllerAddShippingTrackingInfo: patch('/v1/orders/{orderId}:addShippingTrackingInfo', {
    addShippingTrackingInfoRequest: body(),
  }),
  orderApiControllerAddTrackingRecord: post('/v1/orders/{orderId}:addTrackingRecord', {
    addShipmentTrackingRecordRequest: body(),
  }),
  orderApiControllerBatchAddTrackingRecord: post('/v1/orders:batchAddTrackingRecord', {
    batchAddShipmentTrackingRecordRequest: body(),
  }).json(),
  orderApiControllerBatchGetShippingLabel: post('/v1/orders:batchGetShippingLabel', {
    batchGetShippingCostRequest: body(),
  }).json(),
  orderApiControllerBatchPreviewShippingCost: get('/v1/orders:batchPreviewShippingCost', {
    packageTemplateId: required(text),
    orderIds: required(texts),
  }).json(),
  orderApiControllerBatchRefund: post('/v1/orders:BatchRefund', { batchRefundOrderRequest: body() }),
  orderApiControllerBatchUpdatePackageTemplate: patch('/v1/orders:batchUpdatePackageTemplate', {
    batchUpdatePackageTemplateRequest: body(),
  }).json(),
  orderApiControllerCancelOrder: put('/v1/orders/{orderId}:cancel', {
    cancelOrderRequest: body<{ processingFeePayer?: ProcessingFeePayer }>(),
  }),
  orderApiControllerCapture: post('/v1/orders/{masterOrderId}:capture'),
  orderApiControllerCheckFreeShipping: get('/v1/users/{userId}:checkFreeShipping', {
    sellerId: required(text),
  }).json<{ freeShipping: boolean }>(),
  orderApiControllerChooseServiceLevel: post('/v1/orders/{orderId}:chooseServiceLevel', {
    chooseServiceLevelRequest: body(),
  }),
  orderApiControllerCreateOrder: post('/v1/orders', { createOrderDto: body() }).json(),
  orderApiControllerCreateOrderV2: post('/v2/orders', { createOrderDtoV2: body<CreateOrderDtoV2>() }).json<{
    orderId: string;
    total: number;
    shippingFee: number;
  }>(),
  orderApiControllerCreateShipment: post('/v1/orders/{orderId}:create-shipment', {
    createShipmentRequest: optionalBody(),
  }),
  orderApiControllerExportLiveStreamOrdersAsCSV: post('/v1/live-streams/{liveStreamId}/orders:export-csv', {
    target: oneOf<AdminOrSeller>(),
    shippingMethod: manyOf<RequestedShippingMethod>(),
  }).text(),
  orderApiControllerExportSellerUnshippedOrdersAsCSV: post(
    '/v1/stores/{sellerId}/unshipped-orders:export-csv',
    { createdBefore: text },
  ).text(),
  orderApiControllerFinalizeOrder: put('/v1/orders/{orderId}:finalize'),
  orderApiControllerGenerateLabel: post('/v1/orders/{orderId}:generateLabel', {
    generateLabelRequest: body(),
  }),
  orderApiControllerGetOrderStats: get('/v1/orders/{orderId}:stats'),
  orderApiControllerGetShipmentTransactions: get('/v1/orders/{orderId}:getShipmentTransactions').json(),
  orderApiControllerGetShippingFee: get('/v1/stores/{sellerId}/shipping-fee', { liveStreamId: text }).json(),
  orderApiControllerGetShippingLabel: post('/v1/orders/{orderId}:getShippingLabel', {
    getShippingCostRequest: body(),
  }),
  orderApiControllerGetTrackingRecords: get('/v1/orders/{orderId}:getTrackingRecords').json(),
  orderApiControllerGetTrackingRecordsBackwardCompatible: get(
    '/v1/orders/{orderId}:getTrackingRecordsBackwardCompatible',
  ).json<{ records: TrackingRecord[] }>(),
  orderApiControllerNotify: post('/v1/orders/{masterOrderId}:packed-notify', {
    pickupNotifyDto: optionalBody(),
  }),
  orderApiControllerOrderRefundsDetail: get('/v1/orders/refunds:detail', {
    orderIds: required(texts),
    type: oneOf<RefundOrCancel>(),
    sortOrder: oneOf<SortOrder>(),
  }).json<{ data: OrderRefundRecord[] }>(),
  orderApiControllerOrdersDetailWithRefund: get('/v1/orders/{orderId}:detail', {
    includeOrdersInSameOrderGroup: boolean,
  }).json<OrderDetail>(),
  orderApiControllerPreviewBatchRefund: post('/v1/orders:previewBatchRefund', {
    previewBatchRefundOrderRequest: body(),
  }).json(),
  orderApiControllerPreviewOrder: post('/v1/orders:preview', {
    userAgent: header('user-agent'),
    previewOrderDto: body<PreviewOrderDto>(),
  }).json<OrderPreview>(),
  orderApiControllerPreviewRefund: post('/v1/orders/{orderId}:previewRefund', {
    previewRefundOrderRequest: body(),
  }).json(),
  orderApiControllerPreviewShippingCost: get('/v1/orders/{orderId}:previewShippingCost', {
    packageTemplateId: required(text),
  }).json(),
  orderApiControllerQueryShipment: post('/v1/orders/{orderId}:queryShipment', {
    queryShipmentRequest: body(),
  }).json(),
  orderApiControllerReCreatShipment: post('/v1/orders/{orderId}:recreate-shipment'),
  orderApiControllerRefund: post('/v1/orders/{orderId}:refund', { refundOrderRequest: body() }),
  orderApiControllerRegenerateLabels: post('/v1/orders:regenerate-labels'),
  orderApiControllerRegenerateLabelsStatus: get('/v1/orders:regenerate-labels-status').json(),
  orderApiControllerSelectShipmentRate: post('/v1/orders/{orderId}:selectShipmentRate', {
    selectShipmentRateRequest: body(),
  }),
  orderApiControllerSendOrderConfirmationEmail: post('/v1/orders/{orderId}:send-confirmation-mail'),
  orderApiControllerSendOrderShippedEmail: post('/v1/orders/{masterOrderId}:send-shipped-mail'),
  orderApiControllerUpdateBraintreeTransactions: post('/v1/orders/{orderId}:updateTransactions'),
  orderApiControllerUpdateOrderByCommissionFeeRate: post(
    '/v1/live-streams/{liveStreamId}/orders:updateOrderByCommissionFeeRate',
    { updateOrderByCommissionFeeRateRequest: body() },
  ),
  orderApiControllerUpdateOrderPackedStatus: post('/v1/orders/{masterOrderId}:pack', {
    updateOrderPackedStatusDto: body(),
  }),
  orderApiControllerUpdateOrderPickupStatus: post('/v1/orders/{masterOrderId}:set-pickup-status', {
    updateOrderPickupStatusDto: body<{ pickupStatus: UpdateOrderPickupStatusDtoPickupStatusEnum }>(),
  }),
  orderApiControllerUpdatePackageTemplate: patch('/v1/orders/{orderId}:updatePackageTemplate', {
    updatePackageTemplateRequest: body(),
  }),
  orderApiControllerUpdateShipmentConfig: post('/v1/orders/{orderId}:updateShipmentConfig', {
    updateShipmentConfigRequest: body(),
  }).json(),
  orderApiControllerUpdateShipmentExtra: post('/v1/orders/{orderId}:updateShipmentExtra', {
    updateShipmentExtraRequest: body(),
  }).json(),
  orderApiControllerUpdateShippingAddress: post('/v1/orders/{orderId}:updateShippingAddress', {
    updateShippingAddressRequest: body(),
  }),
  orderApiControllerUpdateShippingAddressBySeller: post(
    '/v1/orders/{orderId}:updateShippingAddressBySeller',
    { updateShippingAddressBySellerRequest: body() },
  ),
  orderApiControllerUpdateTrackingInfo: put('/v1/orders/{orderId}:track', {
    updateOrderTrackingInfoDto: body(),
  }),
  orderApiControllerUpdateTrackingRecord: patch('/v1/orders/{orderId}/tracking-record/{recordId}', {
    patchShipmentTrackingRecordItemRequest:
      body<Patch<PatchShipmentTrackingRecordItemRequestUpdateMaskEnum>>(),
  }),
  orderApiControllerVoidShipment: post('/v1/orders/{orderId}:voidShipment'),
  orderApiControllerVoidShippingLabel: post('/v1/orders/{orderId}:voidShippingLabel', {
    voidShippingLabelRequest: body(),
  }),
}) {}
