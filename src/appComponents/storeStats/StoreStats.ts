import type { SellerMetrics } from '@/api/models/users';

/** A store in numbers, as its visitors read them. */
export interface StoreStats extends Omit<SellerMetrics, 'shippingSpeedOfDayMin' | 'shippingSpeedOfDayMax'> {
  /** "2-5 Days" */
  shippingSpeed: string;
}
