import type { Timestamp } from '@/domain/basics/Timestamp';
import type { CategorizedResourceType } from '@/domain/enums/users';

/** Ties a user, a store or a show to one category. */
export interface CategorizedResource {
  id: string;
  resourceType: CategorizedResourceType;
  userId?: string;
  storeId?: string;
  categoryId: string;
  category: { id?: string; slug: string; title?: string; name?: string | null; imageUrl?: string };
  sequenceNo?: number;
  /** The position that the seller has chosen. The settings and the profile's "About" tab sort by it. */
  sort?: number;
  createdAt?: Timestamp;
}
