/*
 * Defines the carriers, service levels, signature options and parcel templates that a shipping
 * label can use, with values from the API's enums. Most come in pairs, a token or id for data and
 * a name for display, whose objects share the same keys, so one key finds both. The wider sets are
 * built by spreading the carrier's own set into one with extra choices. Those spreads run when the
 * module loads, so the narrower object must be declared first.
 */
import {
  CarrierName,
  CarrierToken,
  ParcelTemplateId,
  ParcelTemplateName,
  ParcelTemplateType,
  ServiceLevel,
  ServiceLevelName,
  ServiceLevelType,
  ShippoRateAttributesEnum,
  SignatureConfirmation,
  SignatureConfirmationName,
} from '@/api/enums/shipments';
import type { WordOf } from '@/api/enums/WordOf';

/**
 * USPS is the only carrier here, and the service levels and parcel templates below carry its
 * prefix. Another carrier would need entries in those sets too.
 */
export const ShippoCarrierToken = { USPS: CarrierToken.Usps } as const;
export type ShippoCarrierToken = WordOf<typeof ShippoCarrierToken>;

export const ShippoCarrierName = { USPS: CarrierName.Usps } as const;
export type ShippoCarrierName = WordOf<typeof ShippoCarrierName>;

/**
 * Tells a parcel with custom measurements from one that uses a template of the carrier.
 */
export const ShippoCarrierKestrixParcelTemplateType = {
  CUSTOM: ParcelTemplateType.Custom,
  SHIPPO_CARRIER_PARCEL_TEMPLATE: ParcelTemplateType.ShippoCarrierParcelTemplate,
} as const;
export type ShippoCarrierKestrixParcelTemplateType = WordOf<typeof ShippoCarrierKestrixParcelTemplateType>;

/**
 * The keys are the same as in the object of names below. An option added to one needs its
 * counterpart in the other, or a lookup by key gives undefined.
 */
export const ShippoCarrierShipmentExtrasSignatureConfirmationToken = {
  STANDARD: SignatureConfirmation.Standard,
  ADULT: SignatureConfirmation.Adult,
  CERTIFIED: SignatureConfirmation.Certified,
} as const;
export type ShippoCarrierShipmentExtrasSignatureConfirmationToken = WordOf<
  typeof ShippoCarrierShipmentExtrasSignatureConfirmationToken
>;

/**
 * The names don't follow one pattern: `STANDARD` is shown as plain signature confirmation and
 * `CERTIFIED` as certified mail. Take the text from here instead of building it from the key.
 */
export const ShippoCarrierShipmentExtrasSignatureConfirmationName = {
  STANDARD: SignatureConfirmationName.SignatureConfirmation,
  ADULT: SignatureConfirmationName.AdultSignatureRequired,
  CERTIFIED: SignatureConfirmationName.CertifiedMail,
} as const;
export type ShippoCarrierShipmentExtrasSignatureConfirmationName = WordOf<
  typeof ShippoCarrierShipmentExtrasSignatureConfirmationName
>;

/**
 * Holds only real levels of the carrier. `CHEAPEST` and `FASTEST` are added in
 * `ShippoCarrierKestrixServiceLevelToken`, so use this set where one definite level is needed.
 */
export const ShippoCarrierServiceLevelToken = {
  USPS_GROUND_ADVANTAGE: ServiceLevel.UspsGroundAdvantage,
  USPS_PRIORITY: ServiceLevel.UspsPriority,
  USPS_PRIORITY_EXPRESS: ServiceLevel.UspsPriorityExpress,
} as const;
export type ShippoCarrierServiceLevelToken = WordOf<typeof ShippoCarrierServiceLevelToken>;

/**
 * Keyed like `ShippoCarrierServiceLevelToken`: `USPS_PRIORITY` leads to
 * `ServiceLevel.UspsPriority` there and to `ServiceLevelName.PriorityMail` here.
 */
export const ShippoCarrierServiceLevelName = {
  USPS_GROUND_ADVANTAGE: ServiceLevelName.GroundAdvantage,
  USPS_PRIORITY: ServiceLevelName.PriorityMail,
  USPS_PRIORITY_EXPRESS: ServiceLevelName.PriorityMailExpress,
} as const;
export type ShippoCarrierServiceLevelName = WordOf<typeof ShippoCarrierServiceLevelName>;

/**
 * Separates a level chosen by an attribute of the rate, such as the cheapest, from a level that
 * the carrier itself defines.
 */
export const ShippoCarrierKestrixServiceLevelType = {
  SHIPPO_RATE_ATTRIBUTE: ServiceLevelType.RateAttribute,
  SHIPPO_CARRIER_SERVICE_LEVEL: ServiceLevelType.CarrierServiceLevel,
} as const;
export type ShippoCarrierKestrixServiceLevelType = WordOf<typeof ShippoCarrierKestrixServiceLevelType>;

/**
 * The two general choices plus the three carrier levels, five in all. A level added to
 * `ShippoCarrierServiceLevelToken` appears here by itself. The spread comes last, so a carrier key
 * called `CHEAPEST` or `FASTEST` would replace the general one.
 */
export const ShippoCarrierKestrixServiceLevelToken = {
  CHEAPEST: ServiceLevel.Cheapest,
  FASTEST: ServiceLevel.Fastest,
  ...ShippoCarrierServiceLevelToken,
} as const;
export type ShippoCarrierKestrixServiceLevelToken = WordOf<typeof ShippoCarrierKestrixServiceLevelToken>;

/**
 * Gets its carrier names by the same kind of spread, so its five keys match those of the tokens as
 * long as the two narrower objects match each other.
 */
export const ShippoCarrierKestrixServiceLevelName = {
  CHEAPEST: ServiceLevelName.Cheapest,
  FASTEST: ServiceLevelName.Fastest,
  ...ShippoCarrierServiceLevelName,
} as const;
export type ShippoCarrierKestrixServiceLevelName = WordOf<typeof ShippoCarrierKestrixServiceLevelName>;

/**
 * `BESTVALUE` has no counterpart among the service levels above, so not every attribute can be
 * looked up there by its key.
 */
export const ShippoRateAttribute = {
  CHEAPEST: ShippoRateAttributesEnum.Cheapest,
  FASTEST: ShippoRateAttributesEnum.Fastest,
  BESTVALUE: ShippoRateAttributesEnum.Bestvalue,
} as const;
export type ShippoRateAttribute = WordOf<typeof ShippoRateAttribute>;

/**
 * The carrier's own templates, without the general envelope and package. The keys of the regional
 * boxes are uneven: those ending in `BOX_1` and `BOX_2` stand for B1 and B2, while A1 and A2 are
 * spelled out.
 */
export const ShippoCarrierParcelTemplateToken = {
  USPS_REGIONAL_RATE_BOX_1: ParcelTemplateId.UspsRegionalRateBoxB1,
  USPS_REGIONAL_RATE_BOX_2: ParcelTemplateId.UspsRegionalRateBoxB2,
  USPS_IRREGULAR_PARCEL: ParcelTemplateId.UspsIrregularParcel,
  USPS_CARD: ParcelTemplateId.UspsCard,
  USPS_FLAT_RATE_CARDBOARD_ENVELOPE: ParcelTemplateId.UspsFlatRateCardboardEnvelope,
  USPS_FLAT_RATE_LEGAL_ENVELOPE: ParcelTemplateId.UspsFlatRateLegalEnvelope,
  USPS_FLAT_RATE_ENVELOPE: ParcelTemplateId.UspsFlatRateEnvelope,
  USPS_FLAT_RATE_GIFT_CARD_ENVELOPE: ParcelTemplateId.UspsFlatRateGiftCardEnvelope,
  USPS_LARGE_VIDEO_FLAT_RATE_BOX: ParcelTemplateId.UspsLargeVideoFlatRateBox,
  USPS_LARGE_FLAT_RATE_BOARD_GAME_BOX: ParcelTemplateId.UspsLargeFlatRateBoardGameBox,
  USPS_SMALL_FLAT_RATE_ENVELOPE: ParcelTemplateId.UspsSmallFlatRateEnvelope,
  USPS_SOFT_PACK: ParcelTemplateId.UspsSoftPack,
  USPS_LARGE_FLAT_RATE_BOX: ParcelTemplateId.UspsLargeFlatRateBox,
  USPS_MEDIUM_FLAT_RATE_BOX_1: ParcelTemplateId.UspsMediumFlatRateBox1,
  USPS_MEDIUM_FLAT_RATE_BOX_2: ParcelTemplateId.UspsMediumFlatRateBox2,
  USPS_SMALL_FLAT_RATE_BOX: ParcelTemplateId.UspsSmallFlatRateBox,
  USPS_REGIONAL_RATE_BOX_A1: ParcelTemplateId.UspsRegionalRateBoxA1,
  USPS_REGIONAL_RATE_BOX_A2: ParcelTemplateId.UspsRegionalRateBoxA2,
  USPS_APO_FLAT_RATE_BOX: ParcelTemplateId.UspsApoFlatRateBox,
  USPS_FLAT_RATE_WINDOW_ENVELOPE: ParcelTemplateId.UspsFlatRateWindowEnvelope,
  USPS_FLAT_RATE_PADDED_ENVELOPE: ParcelTemplateId.UspsFlatRatePaddedEnvelope,
} as const;
export type ShippoCarrierParcelTemplateToken = WordOf<typeof ShippoCarrierParcelTemplateToken>;

/**
 * The 21 carrier templates plus `ENVELOPE` and `PACKAGE`, which aren't tied to a carrier.
 */
export const ShippoCarrierParcelTemplateId = {
  ENVELOPE: ParcelTemplateId.Envelope,
  PACKAGE: ParcelTemplateId.Package,
  ...ShippoCarrierParcelTemplateToken,
} as const;
export type ShippoCarrierParcelTemplateId = WordOf<typeof ShippoCarrierParcelTemplateId>;

/**
 * Written out in full, not spread, so a template added to `ShippoCarrierParcelTemplateToken`
 * reaches the ids by itself but needs a line here too. Without it, its key finds an id and no
 * name.
 */
export const ShippoCarrierParcelTemplateName = {
  ENVELOPE: ParcelTemplateName.Envelope,
  PACKAGE: ParcelTemplateName.Package,
  USPS_REGIONAL_RATE_BOX_1: ParcelTemplateName.RegionalRateBoxB1,
  USPS_REGIONAL_RATE_BOX_2: ParcelTemplateName.RegionalRateBoxB2,
  USPS_IRREGULAR_PARCEL: ParcelTemplateName.IrregularParcel,
  USPS_CARD: ParcelTemplateName.Card,
  USPS_FLAT_RATE_CARDBOARD_ENVELOPE: ParcelTemplateName.FlatRateCardboardEnvelope,
  USPS_FLAT_RATE_LEGAL_ENVELOPE: ParcelTemplateName.FlatRateLegalEnvelope,
  USPS_FLAT_RATE_ENVELOPE: ParcelTemplateName.FlatRateEnvelope,
  USPS_FLAT_RATE_GIFT_CARD_ENVELOPE: ParcelTemplateName.FlatRateGiftCardEnvelope,
  USPS_LARGE_VIDEO_FLAT_RATE_BOX: ParcelTemplateName.FlatRateLargeVideoBoxIntlOnly,
  USPS_LARGE_FLAT_RATE_BOARD_GAME_BOX: ParcelTemplateName.LargeFlatRateBoardGameBox,
  USPS_SMALL_FLAT_RATE_ENVELOPE: ParcelTemplateName.SmallFlatRateEnvelope,
  USPS_SOFT_PACK: ParcelTemplateName.SoftPackPaddedEnvelope,
  USPS_LARGE_FLAT_RATE_BOX: ParcelTemplateName.LargeFlatRateBox,
  USPS_MEDIUM_FLAT_RATE_BOX_1: ParcelTemplateName.MediumFlatRateBox1,
  USPS_MEDIUM_FLAT_RATE_BOX_2: ParcelTemplateName.MediumFlatRateBox2,
  USPS_SMALL_FLAT_RATE_BOX: ParcelTemplateName.SmallFlatRateBox,
  USPS_REGIONAL_RATE_BOX_A1: ParcelTemplateName.RegionalRateBoxA1,
  USPS_REGIONAL_RATE_BOX_A2: ParcelTemplateName.RegionalRateBoxA2,
  USPS_APO_FLAT_RATE_BOX: ParcelTemplateName.ApoFpoDpoLargeFlatRateBox,
  USPS_FLAT_RATE_WINDOW_ENVELOPE: ParcelTemplateName.FlatRateWindowEnvelope,
  USPS_FLAT_RATE_PADDED_ENVELOPE: ParcelTemplateName.FlatRatePaddedEnvelope,
} as const;
export type ShippoCarrierParcelTemplateName = WordOf<typeof ShippoCarrierParcelTemplateName>;
