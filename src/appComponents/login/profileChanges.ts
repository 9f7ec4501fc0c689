import { UpdateUserParamsV2UpdateMaskEnum as Mask } from '@/api/enums/updateMasks';
import type { UpdateUserParamsV2 } from '@/api/models/users';

const fields = [Mask.Avatar, Mask.Username, Mask.FirstName, Mask.LastName, Mask.Email, Mask.Bio] as const;

/** What users write of themselves. */
export type UserProfileParams = { [Field in (typeof fields)[number]]?: string | null };

/** Only what differs from the current values, or everything given where there are none. An empty text counts. */
export const profileChanges = (
  params: UserProfileParams,
  current?: UserProfileParams,
): UpdateUserParamsV2 => {
  const changes: UpdateUserParamsV2 = { updateMask: [] };
  for (const field of fields) {
    const value = params[field]?.trim();
    if (value === undefined || (current && value === current[field])) continue;
    changes.updateMask.push(field);
    changes[field] = value;
  }
  return changes;
};
