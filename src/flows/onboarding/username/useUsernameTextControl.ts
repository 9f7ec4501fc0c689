import { useEffect } from 'react';
import { useUsernameAvailabilityCheck } from '@/appComponents/username/useUsernameAvailabilityCheck';
import { useForm } from '@/components/forms/useForm';
import { useDebouncedValue } from '@/services/observables/useDebouncedValue';
import { useErrorState } from '@/services/observables/useErrorState';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { validateNewUsername } from './validateNewUsername';

const QUIET_TIME = 1000;

/** Field for a new user name. Checks its format while the user types, and its availability once the typing pauses. */
export const useUsernameTextControl = () => {
  const form = useForm<{ username: string }>(
    { username: { defaultValue: '', valid: validateNewUsername } },
    { resetCustomErrorOnChange: true },
  );
  const { username: value } = form.value;
  const { username: refusal } = form.customErrors;
  const { isAvailable, lastAvailableUserName, performAvailabilityCheck } = useUsernameAvailabilityCheck(
    useCurrentUserId() ?? '',
    form,
  );

  const [, settled$] = useDebouncedValue({ input: value, initialValue: '', duration: QUIET_TIME });
  useEffect(() => {
    const checks = settled$.subscribe((name) => {
      if (validateNewUsername(name).type === 'valid') void performAvailabilityCheck(name.trim());
    });
    return () => checks.unsubscribe();
  }, [settled$, performAvailabilityCheck]);

  const validity = validateNewUsername(value);
  const isWellFormed = validity.type === 'valid';
  const { errorMsg = refusal, ...focus } = useErrorState(value, isWellFormed ? undefined : validity.msg, {
    allowErrorInFocusedState: true,
    allowErrorOnlyIfDirty: true,
  });
  const judge = () => {
    if (form.loadingState.username) return 'loading';
    if (isWellFormed) return isAvailable ? 'valid' : undefined;
    return errorMsg ? 'invalid' : undefined;
  };
  return {
    value,
    status: judge(),
    isValid: isWellFormed && value.trim() === lastAvailableUserName.current,
    errorMsg,
    onChange: form.update.username,
    ...focus,
  } as const;
};
