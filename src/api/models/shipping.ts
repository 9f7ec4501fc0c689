import type {
  CarrierToken,
  DistanceUnit,
  MassUnit,
  ParcelTemplateId,
  ServiceLevel,
  SignatureConfirmation,
} from '@/api/enums/shipments';

export interface PackageTemplate {
  name?: string;
  description?: string;
  imageUrl?: string;
  isDefault?: boolean;
  shippingPrice?: number;
  shippingCost?: number;
  carrierId?: CarrierToken;
  parcelTemplateId?: ParcelTemplateId;
  serviceLevelId?: ServiceLevel;
  signatureConfirmationId?: SignatureConfirmation;
  width?: number;
  height?: number;
  depth?: number;
  distanceUnit?: DistanceUnit;
  weight?: number;
  massUnit?: MassUnit;
}
export interface PackageTemplateUnit {
  distanceUnit: DistanceUnit;
  massUnit: MassUnit;
}
