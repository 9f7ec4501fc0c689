import type { SellerMetrics } from '@/api/models/users';

/** A store's statistics, as its visitors see them. */
export interface StoreStats extends Omit<SellerMetrics, 'shippingSpeedOfDayMin' | 'shippingSpeedOfDayMax'> {
  /** For example "2-5 Days". */
  shippingSpeed: string;
}
