import { get } from '@/api/operation';
import { resource } from '@/api/resource';

export class ShippoCarrierApi extends resource({
  shippoCarrierApiControllerGetAllParcelTemplatesByShippoCarrier: get(
    '/v1/shippo-carriers/{carrier}/parcelTemplates',
  ).json(),
  shippoCarrierApiControllerGetAllServiceLevelsByShippoCarrier: get(
    '/v1/shippo-carriers/{carrier}/serviceLevels',
  ).json(),
  shippoCarrierApiControllerGetAllSignatureConfirmationsByShippoCarrier: get(
    '/v1/shippo-carriers/{carrier}/signatureConfirmations',
  ).json(),
  shippoCarrierApiControllerGetShippoCarriers: get('/v1/shippo-carriers').json(),
  shippoCarrierApiControllerGetShippoCarriersAllInOne: get('/v1/shippo-carriers-allinone').json(),
}) {}
