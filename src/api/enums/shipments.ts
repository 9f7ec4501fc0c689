/*
 * Holds the shipping vocabulary: carriers, service levels, parcel templates, units, signature
 * options, fee sources and statuses. Each const object yields a type of the same name, and shared
 * sets are exported again under the names of the requests, responses and items that use them.
 * Several concepts come as a trio of token, type and name: the token identifies an entry, the type
 * says what kind it is and the name is a readable label. Nothing here maps a token to its name,
 * and keys or casing may differ between related sets.
 */
import type { WordOf } from './WordOf';

/**
 * A different vocabulary from ServiceLevel: 'CHEAPEST_AVAILABLE' against 'CHEAPEST', and
 * 'USPS_PRIORITY' against 'usps_priority'. Changing case would match the second pair but not the
 * first, so converting between them takes an explicit table.
 */
export const ChooseServiceLevelRequestShippingServiceLevelEnum = {
  CheapestAvailable: 'CHEAPEST_AVAILABLE',
  FastestAvailable: 'FASTEST_AVAILABLE',
  UspsParcelSelect: 'USPS_PARCEL_SELECT',
  UspsFirstClass: 'USPS_FIRST_CLASS',
  UspsPriority: 'USPS_PRIORITY',
  UspsPriorityExpress: 'USPS_PRIORITY_EXPRESS',
} as const;
export type ChooseServiceLevelRequestShippingServiceLevelEnum = WordOf<
  typeof ChooseServiceLevelRequestShippingServiceLevelEnum
>;

/**
 * 'usps_first' is a provider of its own beside 'usps', so a test for equality with 'usps' does not
 * cover it.
 */
export const ShipmentProvider = { Ups: 'ups', Usps: 'usps', UspsFirst: 'usps_first' } as const;
export type ShipmentProvider = WordOf<typeof ShipmentProvider>;
export {
  ShipmentProvider as CreateEventSettingTemplateRequestShipmentProviderEnum,
  ShipmentProvider as CreateShowEventRequestShipmentProviderEnum,
  ShipmentProvider as EditEventSettingTemplateRequestShipmentProviderEnum,
  ShipmentProvider as EditShowEventRequestShipmentProviderEnum,
};

/**
 * Shared by the order creation response, order items and order search, so the value read from an
 * order can be used unchanged as the search filter.
 */
export const ParcelSource = { Default: 'DEFAULT', ShowEvent: 'SHOW_EVENT' } as const;
export type ParcelSource = WordOf<typeof ParcelSource>;
export {
  ParcelSource as CreateOrderResponseShipmentOriginalParcelSourceEnum,
  ParcelSource as OrderItemShipmentOriginalParcelSourceEnum,
  ParcelSource as OrderItemWithIdShipmentOriginalParcelSourceEnum,
  ParcelSource as RichOrderItemShipmentOriginalParcelSourceEnum,
  ParcelSource as RichOrderItemDetailShipmentOriginalParcelSourceEnum,
  ParcelSource as SearchApiControllerSearchOrdersShipmentOriginalParcelSourceEnum,
};

/**
 * The lower case identifier of the carrier. CarrierName holds the same carrier as 'USPS', so a
 * token never equals a name.
 */
export const CarrierToken = { Usps: 'usps' } as const;
export type CarrierToken = WordOf<typeof CarrierToken>;
export {
  CarrierToken as CreatePackageTemplateRequestCarrierIdEnum,
  CarrierToken as GetAllShippoCarriersResponseTokenEnum,
  CarrierToken as PatchPackageTemplateRequestCarrierIdEnum,
  CarrierToken as ShippoCarrierTokenEnum,
};

/**
 * Contains the 21 values of ParcelTemplateToken plus 'Envelope' and 'Package', which carry no
 * carrier prefix. A new USPS template has to be added to both sets to stay selectable by id and
 * known by token. Values can't be rebuilt from keys by adding an underscore: UspsApoFlatRateBox
 * stands for 'USPS_APOFlatRateBox'.
 */
export const ParcelTemplateId = {
  Envelope: 'Envelope',
  Package: 'Package',
  UspsRegionalRateBoxB1: 'USPS_RegionalRateBoxB1',
  UspsRegionalRateBoxB2: 'USPS_RegionalRateBoxB2',
  UspsIrregularParcel: 'USPS_IrregularParcel',
  UspsCard: 'USPS_Card',
  UspsFlatRateCardboardEnvelope: 'USPS_FlatRateCardboardEnvelope',
  UspsFlatRateLegalEnvelope: 'USPS_FlatRateLegalEnvelope',
  UspsFlatRateEnvelope: 'USPS_FlatRateEnvelope',
  UspsFlatRateGiftCardEnvelope: 'USPS_FlatRateGiftCardEnvelope',
  UspsLargeVideoFlatRateBox: 'USPS_LargeVideoFlatRateBox',
  UspsLargeFlatRateBoardGameBox: 'USPS_LargeFlatRateBoardGameBox',
  UspsSmallFlatRateEnvelope: 'USPS_SmallFlatRateEnvelope',
  UspsSoftPack: 'USPS_SoftPack',
  UspsLargeFlatRateBox: 'USPS_LargeFlatRateBox',
  UspsMediumFlatRateBox1: 'USPS_MediumFlatRateBox1',
  UspsMediumFlatRateBox2: 'USPS_MediumFlatRateBox2',
  UspsSmallFlatRateBox: 'USPS_SmallFlatRateBox',
  UspsRegionalRateBoxA1: 'USPS_RegionalRateBoxA1',
  UspsRegionalRateBoxA2: 'USPS_RegionalRateBoxA2',
  UspsApoFlatRateBox: 'USPS_APOFlatRateBox',
  UspsFlatRateWindowEnvelope: 'USPS_FlatRateWindowEnvelope',
  UspsFlatRatePaddedEnvelope: 'USPS_FlatRatePaddedEnvelope',
} as const;
export type ParcelTemplateId = WordOf<typeof ParcelTemplateId>;
export {
  ParcelTemplateId as CreatePackageTemplateRequestParcelTemplateIdEnum,
  ParcelTemplateId as PatchPackageTemplateRequestParcelTemplateIdEnum,
};

/**
 * The unit travels apart from the number it measures, so the two have to change together: 10 with
 * 'in' is the same length as 25.4 with 'cm'. Nothing here converts. Most holders of a distance
 * unit below also have a mass unit alias in the next set.
 */
export const DistanceUnit = { Cm: 'cm', In: 'in', Ft: 'ft', M: 'm', Mm: 'mm', Yd: 'yd' } as const;
export type DistanceUnit = WordOf<typeof DistanceUnit>;
export {
  DistanceUnit as CreatePackageTemplateRequestDistanceUnitEnum,
  DistanceUnit as DimsInfoUnitEnum,
  DistanceUnit as GenerateLabelRequestDistanceUnitEnum,
  DistanceUnit as GetAllParcelTemplatesByShippoCarrierPaResponseDistanceUnitEnum,
  DistanceUnit as GetPackageTemplateResponseDistanceUnitEnum,
  DistanceUnit as GetPackageTemplateUnitResponseDistanceUnitEnum,
  DistanceUnit as OrderItemPackageTemplateDistanceUnitEnum,
  DistanceUnit as PatchPackageTemplateRequestDistanceUnitEnum,
  DistanceUnit as PatchPackageTemplateUnitRequestDistanceUnitEnum,
  DistanceUnit as QueryShipmentRequestDistanceUnitEnum,
  DistanceUnit as ShippoCarrierParcelTemplateDistanceUnitEnum,
  DistanceUnit as StorePackageTemplateItemWithIdDistanceUnitEnum,
  DistanceUnit as UpdateShipmentConfigRequestDistanceUnitEnum,
};

/**
 * As with lengths, switching the unit without converting the number changes the weight: 1 'lb'
 * equals 16 'oz'. Adding a unit widens the type for package templates, label requests and shipment
 * settings alike.
 */
export const MassUnit = { G: 'g', Kg: 'kg', Lb: 'lb', Oz: 'oz' } as const;
export type MassUnit = WordOf<typeof MassUnit>;
export {
  MassUnit as CreatePackageTemplateRequestMassUnitEnum,
  MassUnit as GenerateLabelRequestMassUnitEnum,
  MassUnit as GetPackageTemplateResponseMassUnitEnum,
  MassUnit as GetPackageTemplateUnitResponseMassUnitEnum,
  MassUnit as OrderItemPackageTemplateMassUnitEnum,
  MassUnit as PackageWeightUnitEnum,
  MassUnit as PatchPackageTemplateRequestMassUnitEnum,
  MassUnit as PatchPackageTemplateUnitRequestMassUnitEnum,
  MassUnit as QueryShipmentRequestMassUnitEnum,
  MassUnit as SingleUnitWeightInfoUnitEnum,
  MassUnit as StorePackageTemplateItemWithIdMassUnitEnum,
  MassUnit as UpdateShipmentConfigRequestMassUnitEnum,
};

/**
 * Each token has a label in SignatureConfirmationName, in the same order but under other keys:
 * 'STANDARD' goes with 'Signature Confirmation', 'ADULT' with 'Adult Signature Required' and
 * 'CERTIFIED' with 'Certified Mail'. No member means that no signature is wanted.
 */
export const SignatureConfirmation = {
  Standard: 'STANDARD',
  Adult: 'ADULT',
  Certified: 'CERTIFIED',
} as const;
export type SignatureConfirmation = WordOf<typeof SignatureConfirmation>;
export {
  SignatureConfirmation as CreatePackageTemplateRequestSignatureConfirmationIdEnum,
  SignatureConfirmation as FulfillmentExtraSettingSignatureConfirmationEnum,
  SignatureConfirmation as GetAllSignatureConfirmationsByShippoCarrierPaResponseTokenEnum,
  SignatureConfirmation as PatchPackageTemplateRequestSignatureConfirmationIdEnum,
  SignatureConfirmation as ShippoCarrierSignatureConfirmationTokenEnum,
  SignatureConfirmation as UpdateShipmentExtraRequestSignatureConfirmationEnum,
};

/**
 * Mixes two kinds of choice: 'CHEAPEST' and 'FASTEST' ask for a rate by its quality, while the
 * lower case values name a particular USPS service. Casing is part of the value, so normalising
 * the whole set to one case would break half of it.
 */
export const ServiceLevel = {
  Cheapest: 'CHEAPEST',
  Fastest: 'FASTEST',
  UspsGroundAdvantage: 'usps_ground_advantage',
  UspsPriority: 'usps_priority',
  UspsPriorityExpress: 'usps_priority_express',
} as const;
export type ServiceLevel = WordOf<typeof ServiceLevel>;
export {
  ServiceLevel as CreatePackageTemplateRequestServiceLevelIdEnum,
  ServiceLevel as GetAllServiceLevelsByShippoCarrierPaResponseTokenEnum,
  ServiceLevel as PatchPackageTemplateRequestServiceLevelIdEnum,
  ServiceLevel as ShippoCarrierServiceLevelTokenEnum,
};

/**
 * 'CUSTOM' is also a PackageTemplateType value; the two sets describe different things, so the
 * string alone does not say which one is meant.
 */
export const ParcelTemplateType = {
  Custom: 'CUSTOM',
  ShippoCarrierParcelTemplate: 'SHIPPO_CARRIER_PARCEL_TEMPLATE',
} as const;
export type ParcelTemplateType = WordOf<typeof ParcelTemplateType>;
export {
  ParcelTemplateType as GetAllParcelTemplatesByShippoCarrierPaResponseTypeEnum,
  ParcelTemplateType as ShippoCarrierParcelTemplateTypeEnum,
};

/**
 * Same strings as the USPS entries of ParcelTemplateId, under keys without the Usps prefix.
 * Comparing values across the two sets works, but looking up a key of one in the other gives
 * undefined.
 */
export const ParcelTemplateToken = {
  RegionalRateBoxB1: 'USPS_RegionalRateBoxB1',
  RegionalRateBoxB2: 'USPS_RegionalRateBoxB2',
  IrregularParcel: 'USPS_IrregularParcel',
  Card: 'USPS_Card',
  FlatRateCardboardEnvelope: 'USPS_FlatRateCardboardEnvelope',
  FlatRateLegalEnvelope: 'USPS_FlatRateLegalEnvelope',
  FlatRateEnvelope: 'USPS_FlatRateEnvelope',
  FlatRateGiftCardEnvelope: 'USPS_FlatRateGiftCardEnvelope',
  LargeVideoFlatRateBox: 'USPS_LargeVideoFlatRateBox',
  LargeFlatRateBoardGameBox: 'USPS_LargeFlatRateBoardGameBox',
  SmallFlatRateEnvelope: 'USPS_SmallFlatRateEnvelope',
  SoftPack: 'USPS_SoftPack',
  LargeFlatRateBox: 'USPS_LargeFlatRateBox',
  MediumFlatRateBox1: 'USPS_MediumFlatRateBox1',
  MediumFlatRateBox2: 'USPS_MediumFlatRateBox2',
  SmallFlatRateBox: 'USPS_SmallFlatRateBox',
  RegionalRateBoxA1: 'USPS_RegionalRateBoxA1',
  RegionalRateBoxA2: 'USPS_RegionalRateBoxA2',
  ApoFlatRateBox: 'USPS_APOFlatRateBox',
  FlatRateWindowEnvelope: 'USPS_FlatRateWindowEnvelope',
  FlatRatePaddedEnvelope: 'USPS_FlatRatePaddedEnvelope',
} as const;
export type ParcelTemplateToken = WordOf<typeof ParcelTemplateToken>;
export {
  ParcelTemplateToken as GetAllParcelTemplatesByShippoCarrierPaResponseTokenEnum,
  ParcelTemplateToken as ShippoCarrierParcelTemplateTokenEnum,
};

/**
 * Labels for the entries of ParcelTemplateId, including 'Envelope' and 'Package', which have no
 * ParcelTemplateToken. Three keys differ from the token set: FlatRateLargeVideoBoxIntlOnly for
 * LargeVideoFlatRateBox, SoftPackPaddedEnvelope for SoftPack, and ApoFpoDpoLargeFlatRateBox for
 * ApoFlatRateBox. Using a token's key to find its label therefore yields undefined for those
 * three.
 */
export const ParcelTemplateName = {
  Envelope: 'Envelope',
  Package: 'Package',
  RegionalRateBoxB1: 'Regional Rate Box B1',
  RegionalRateBoxB2: 'Regional Rate Box B2',
  IrregularParcel: 'Irregular Parcel',
  Card: 'Card',
  FlatRateCardboardEnvelope: 'Flat Rate Cardboard Envelope',
  FlatRateLegalEnvelope: 'Flat Rate Legal Envelope',
  FlatRateEnvelope: 'Flat Rate Envelope',
  FlatRateGiftCardEnvelope: 'Flat Rate Gift Card Envelope',
  FlatRateLargeVideoBoxIntlOnly: "Flat Rate Large Video Box (Int'l only)",
  LargeFlatRateBoardGameBox: 'Large Flat Rate Board Game Box',
  SmallFlatRateEnvelope: 'Small Flat Rate Envelope',
  SoftPackPaddedEnvelope: 'Soft Pack Padded Envelope',
  LargeFlatRateBox: 'Large Flat Rate Box',
  MediumFlatRateBox1: 'Medium Flat Rate Box 1',
  MediumFlatRateBox2: 'Medium Flat Rate Box 2',
  SmallFlatRateBox: 'Small Flat Rate Box',
  RegionalRateBoxA1: 'Regional Rate Box A1',
  RegionalRateBoxA2: 'Regional Rate Box A2',
  ApoFpoDpoLargeFlatRateBox: 'APO/FPO/DPO Large Flat Rate Box',
  FlatRateWindowEnvelope: 'Flat Rate Window Envelope',
  FlatRatePaddedEnvelope: 'Flat Rate Padded Envelope',
} as const;
export type ParcelTemplateName = WordOf<typeof ParcelTemplateName>;
export {
  ParcelTemplateName as GetAllParcelTemplatesByShippoCarrierPaResponseNameEnum,
  ParcelTemplateName as ShippoCarrierParcelTemplateNameEnum,
};

/**
 * Separates the two kinds mixed in ServiceLevel: a rate attribute such as 'CHEAPEST', or a service
 * that belongs to a carrier, such as 'usps_priority'.
 */
export const ServiceLevelType = {
  RateAttribute: 'SHIPPO_RATE_ATTRIBUTE',
  CarrierServiceLevel: 'SHIPPO_CARRIER_SERVICE_LEVEL',
} as const;
export type ServiceLevelType = WordOf<typeof ServiceLevelType>;
export {
  ServiceLevelType as GetAllServiceLevelsByShippoCarrierPaResponseTypeEnum,
  ServiceLevelType as ShippoCarrierServiceLevelTypeEnum,
};

/**
 * For the two rate attributes the label equals the token, 'CHEAPEST' or 'FASTEST'; for the USPS
 * services it is readable text such as 'Priority Mail'. Showing these values to users directly
 * therefore gives mixed styles.
 */
export const ServiceLevelName = {
  Cheapest: 'CHEAPEST',
  Fastest: 'FASTEST',
  GroundAdvantage: 'Ground Advantage',
  PriorityMail: 'Priority Mail',
  PriorityMailExpress: 'Priority Mail Express',
} as const;
export type ServiceLevelName = WordOf<typeof ServiceLevelName>;
export {
  ServiceLevelName as GetAllServiceLevelsByShippoCarrierPaResponseNameEnum,
  ServiceLevelName as ShippoCarrierServiceLevelNameEnum,
};

export const CarrierName = { Usps: 'USPS' } as const;
export type CarrierName = WordOf<typeof CarrierName>;
export { CarrierName as GetAllShippoCarriersResponseNameEnum, CarrierName as ShippoCarrierNameEnum };

export const SignatureConfirmationName = {
  SignatureConfirmation: 'Signature Confirmation',
  AdultSignatureRequired: 'Adult Signature Required',
  CertifiedMail: 'Certified Mail',
} as const;
export type SignatureConfirmationName = WordOf<typeof SignatureConfirmationName>;
export {
  SignatureConfirmationName as GetAllSignatureConfirmationsByShippoCarrierPaResponseNameEnum,
  SignatureConfirmationName as ShippoCarrierSignatureConfirmationNameEnum,
};

/**
 * 'CUSTOM' and 'SELLER_CUSTOM' are distinct types, so a check for custom templates has to say
 * which of them it means.
 */
export const PackageTemplateType = {
  Custom: 'CUSTOM',
  Preset: 'PRESET',
  Global: 'GLOBAL',
  SellerCustom: 'SELLER_CUSTOM',
  SellerArrangeMyOwn: 'SELLER_ARRANGE_MY_OWN',
} as const;
export type PackageTemplateType = WordOf<typeof PackageTemplateType>;
export {
  PackageTemplateType as GetPackageTemplateResponseTypeEnum,
  PackageTemplateType as OrderItemPackageTemplateTypeEnum,
  PackageTemplateType as StorePackageTemplateItemWithIdTypeEnum,
};

/**
 * The good outcome is 'success', not 'completed' or 'approved' as in the payout sets, so status
 * checks can't be shared between them.
 */
export const ShippingCostStatus = { Pending: 'pending', Failed: 'failed', Success: 'success' } as const;
export type ShippingCostStatus = WordOf<typeof ShippingCostStatus>;
export {
  ShippingCostStatus as OrderItemPresetShippingCostStatusEnum,
  ShippingCostStatus as RichShippingCostItemStatusEnum,
};

export const OrderItemPriceComponentsShipmentShippingFeePayerEnum = {
  Buyer: 'Buyer',
  Seller: 'Seller',
  Kestrix: 'Kestrix',
} as const;
export type OrderItemPriceComponentsShipmentShippingFeePayerEnum = WordOf<
  typeof OrderItemPriceComponentsShipmentShippingFeePayerEnum
>;

/**
 * Records which setting the platform's shipping fee came from on an order item. 'PACKAGE_TEMPLATE'
 * also appears in the seller's set below, so the source means little without knowing whose fee it
 * describes.
 */
export const OrderItemPriceComponentsKestrixShippingFeeSourceEnum = {
  Default: 'DEFAULT',
  ReadonlyProfile: 'READONLY_PROFILE',
  ReadonlyProfileShippingPrice: 'READONLY_PROFILE_SHIPPING_PRICE',
  ShowEvent: 'SHOW_EVENT',
  Config: 'CONFIG',
  ShippoPlatform: 'SHIPPO_PLATFORM',
  PackageTemplate: 'PACKAGE_TEMPLATE',
} as const;
export type OrderItemPriceComponentsKestrixShippingFeeSourceEnum = WordOf<
  typeof OrderItemPriceComponentsKestrixShippingFeeSourceEnum
>;

/**
 * Seller fees have their own three sources; only 'PACKAGE_TEMPLATE' is common with the platform's
 * set, so the two need separate handling.
 */
export const OrderItemPriceComponentsSellerShippingFeeSourceEnum = {
  Store: 'STORE',
  Listing: 'LISTING',
  PackageTemplate: 'PACKAGE_TEMPLATE',
} as const;
export type OrderItemPriceComponentsSellerShippingFeeSourceEnum = WordOf<
  typeof OrderItemPriceComponentsSellerShippingFeeSourceEnum
>;

/**
 * 'shippo_platform' is lower case here, while the fee source above writes 'SHIPPO_PLATFORM'.
 */
export const OrderItemPriceComponentsShippingIntegrationTypeEnum = {
  Shippo: 'shippo',
  ShippoPlatform: 'shippo_platform',
} as const;
export type OrderItemPriceComponentsShippingIntegrationTypeEnum = WordOf<
  typeof OrderItemPriceComponentsShippingIntegrationTypeEnum
>;

/**
 * Tag for a weight given in pounds and ounces together, the alternative to 'singleUnit' near the
 * end. Code has to look at the tag before comparing weights: 1 lb 4 oz in this form is the same as
 * 20 oz in a single unit.
 */
export const PoundWithOunceWeightInfoTypeEnum = { PoundWithOunce: 'poundWithOunce' } as const;
export type PoundWithOunceWeightInfoTypeEnum = WordOf<typeof PoundWithOunceWeightInfoTypeEnum>;

/**
 * A subset of the order item's platform fee sources: these three words all occur there, but four
 * of that set's words have no place in a preview. Passing a source from an order item to preview
 * code needs a check first.
 */
export const PreviewOrderResponseKestrixShippingFeeSourceEnum = {
  ReadonlyProfile: 'READONLY_PROFILE',
  Default: 'DEFAULT',
  ShowEvent: 'SHOW_EVENT',
} as const;
export type PreviewOrderResponseKestrixShippingFeeSourceEnum = WordOf<
  typeof PreviewOrderResponseKestrixShippingFeeSourceEnum
>;

export const PreviewOrderResponseShipmentGroupStatusEnum = {
  Customer: 'customer',
  Slave: 'slave',
  Master: 'master',
} as const;
export type PreviewOrderResponseShipmentGroupStatusEnum = WordOf<
  typeof PreviewOrderResponseShipmentGroupStatusEnum
>;

/**
 * Wider than CarrierName, which knows only 'USPS'. 'SHIPPO' stands in the same list as the
 * carriers, so code that treats each value as a delivery company has to deal with it separately.
 */
export const Carrier = {
  Shippo: 'SHIPPO',
  Usps: 'USPS',
  Ups: 'UPS',
  CanadaPost: 'CANADA_POST',
  DhlExpress: 'DHL_EXPRESS',
  DpdUk: 'DPD_UK',
  HermesUk: 'HERMES_UK',
} as const;
export type Carrier = WordOf<typeof Carrier>;
export {
  Carrier as SearchShipmentsItemCarrierEnum,
  Carrier as ShipmentItemCarrierEnum,
  Carrier as ShipmentTransactionsDtoCarrierEnum,
};

/**
 * Keys drop the prefix that the values carry: Item stands for 'PER_ITEM', so listing the keys does
 * not give the words to send.
 */
export const ShippingSurchargeInfoRuleEnum = { Item: 'PER_ITEM', OrderGroup: 'PER_ORDER_GROUP' } as const;
export type ShippingSurchargeInfoRuleEnum = WordOf<typeof ShippingSurchargeInfoRuleEnum>;

/**
 * Adds 'BESTVALUE' to the two attributes that ServiceLevel offers, so a rate attribute is not
 * necessarily a valid service level.
 */
export const ShippoRateAttributesEnum = {
  Cheapest: 'CHEAPEST',
  Fastest: 'FASTEST',
  Bestvalue: 'BESTVALUE',
} as const;
export type ShippoRateAttributesEnum = WordOf<typeof ShippoRateAttributesEnum>;

/**
 * Goes with the single mass unit exported above as SingleUnitWeightInfoUnitEnum; the tag says
 * which form of weight is present, and the unit says how to read its number.
 */
export const SingleUnitWeightInfoTypeEnum = { SingleUnit: 'singleUnit' } as const;
export type SingleUnitWeightInfoTypeEnum = WordOf<typeof SingleUnitWeightInfoTypeEnum>;
