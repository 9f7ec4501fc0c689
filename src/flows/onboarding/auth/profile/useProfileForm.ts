import { useEffect } from 'react';
import { firstValueFrom } from 'rxjs';
import { useUsernameAvailabilityCheck } from '@/appComponents/username/useUsernameAvailabilityCheck';
import { useForm } from '@/components/forms/useForm';
import { optional } from '@/domain/validators/optional';
import { validateEmail } from '@/domain/validators/validateEmail';
import { validateUserName } from '@/domain/validators/validateUserName';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserPrivateProfile$ } from '@/services/session/currentUserPrivateProfile$';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';
import { getCurrentUser } from '@/services/session/getCurrentUser';

/** Form for the user's names and e-mail, filled in from the profile and the sign-in provider's account. */
export const useProfileForm = (userId: string) => {
  const form = useForm<Record<'username' | 'firstName' | 'lastName' | 'email', string>>(
    {
      username: { defaultValue: '', valid: validateUserName },
      firstName: { defaultValue: '', valid: optional },
      lastName: { defaultValue: '', valid: optional },
      email: { defaultValue: '', valid: validateEmail },
    },
    { resetCustomErrorOnChange: true },
  );
  const { lastAvailableUserName, usernameInputProps } = useUsernameAvailabilityCheck(userId, form);

  const fillIn = usePersistFn(async () => {
    const [profile, privateProfile] = await Promise.all([
      firstValueFrom(currentUserProfile$),
      firstValueFrom(currentUserPrivateProfile$),
    ]);
    const user = getCurrentUser();
    const [first = '', last = ''] = user?.displayName?.split(' ') ?? [];
    const username = profile?.username ?? '';
    lastAvailableUserName.current = username;
    form.updateAll({
      username,
      firstName: profile?.firstName || first,
      lastName: privateProfile?.lastName || profile?.lastName || last,
      email: privateProfile?.email || user?.email || '',
    });
  });
  useEffect(() => void fillIn().catch(onErrorIgnore), [fillIn]);
  return { form, usernameInputProps };
};
