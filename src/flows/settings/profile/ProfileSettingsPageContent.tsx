import { useCallback } from 'react';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { ListFailure } from '@/components/lists/ListFailure';
import { PageLoading } from '@/components/navigation/PageLoading';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import type { SettingsParamList } from '@/flows/settings/SettingsParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useFetch } from '@/services/async/useFetch';
import { ProfileForm } from './ProfileForm';
import { readProfileValues } from './readProfileValues';

type ProfileSettingsParams = SettingsParamList['_profileSettings'];

const OwnProfile = ({ uid, onPreview }: ProfileSettingsParams & { uid: string }) => {
  const [{ result: initial, error }, reload] = useFetch(useCallback(() => readProfileValues(uid), [uid]));
  if (error) return <ListFailure onRetry={() => reload()} />;
  return initial ? <ProfileForm uid={uid} initial={initial} onPreview={onPreview} /> : <PageLoading />;
};

const ProfileSettingsPageContent = ({ onPreview }: ProfileSettingsParams) => {
  useSetIQKeyboardManager(true);
  usePageViewTracking((events) => events.userProfileEditInfoPageViewed());
  return <SignedInOnly>{(uid) => <OwnProfile uid={uid} onPreview={onPreview} />}</SignedInOnly>;
};
export default ProfileSettingsPageContent;
