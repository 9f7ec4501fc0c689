import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import type { ProfilePreview } from '@/domain/profile/ProfilePreview';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/**
 * Returns the `onPreview` of the pages that edit a profile or a store. It opens the user's own page with the unsaved
 * values.
 */
export const usePreviewOwnProfile = () => {
  const openProfile = useOpenUserProfile({ profile: useCurrentUserProfile() });
  return (preview: ProfilePreview) => void openProfile({ preview });
};
