import { DistanceUnit as WireDistanceUnit, MassUnit as WireMassUnit } from '@/api/enums/shipments';
import type { WordOf } from '@/api/enums/WordOf';

export { ListingStatus } from '@/api/enums/listings';

export const MassUnit = {
  g: WireMassUnit.G,
  kg: WireMassUnit.Kg,
  lb: WireMassUnit.Lb,
  oz: WireMassUnit.Oz,
} as const;
export type MassUnit = WordOf<typeof MassUnit>;

/** The units that sellers can choose. A stored size may have any of the API's units. */
export const DistanceUnit = { cm: WireDistanceUnit.Cm, in: WireDistanceUnit.In } as const;
export type DistanceUnit = WordOf<typeof DistanceUnit>;
