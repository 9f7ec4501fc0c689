import { UpdateUserParamsV2UpdateMaskEnum as Mask } from '@/api/enums/updateMasks';
import type { UpdateUserParamsV2 } from '@/api/models/users';

const fields = [Mask.Avatar, Mask.Username, Mask.FirstName, Mask.LastName, Mask.Email, Mask.Bio] as const;

/** The profile fields that users can edit. */
export type UserProfileParams = { [Field in (typeof fields)[number]]?: string | null };

/**
 * Returns a request with the values that differ from `current`, or with all given ones if there is no `current`. An
 * empty text counts as a value.
 */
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
