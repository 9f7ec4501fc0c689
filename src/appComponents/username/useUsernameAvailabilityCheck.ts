import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import { validateUserName } from '@/domain/validators/validateUserName';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const debug = makeDebug('username');

/** The parts of the screen's form that the check uses. The text field must be named "username". */
interface UsernameForm {
  value: { username: string };
  error: { username: (message: string | null) => void };
  loading: { username: (isLoading: boolean) => void };
}

/** Asks the backend whether a user name is free, and shows the answer in the form. */
export const useUsernameAvailabilityCheck = (userId: string, form: UsernameForm, initialName = '') => {
  const { userService } = useServiceFactory();
  const [isAvailable, setIsAvailable] = useState<boolean>();
  const lastAvailableUserName = useRef(initialName);
  const lastCheck = useRef(0);

  const readTyped = usePersistFn(() => form.value.username.trim());
  const performAvailabilityCheck = usePersistFn(async (username: string) => {
    const check = ++lastCheck.current;
    const isLatest = () => check === lastCheck.current;
    const complain = (message: string) => {
      if (isLatest() && readTyped() === username) form.error.username(message);
    };
    const isWorthAsking =
      username !== lastAvailableUserName.current && validateUserName(username).type === 'valid';
    form.error.username(null);
    form.loading.username(isWorthAsking);
    if (!isWorthAsking) return;
    try {
      const { valid } = await userService.userApiControllerValidateUsername({
        userId,
        validateUsername: { username },
      });
      if (!isLatest()) return;
      setIsAvailable(valid);
      if (valid) lastAvailableUserName.current = username;
      else complain('Sorry, this name is taken, please choose another one');
    } catch (failure) {
      debug.error('%s', failure);
      complain('Error while checking user name availability');
    } finally {
      if (isLatest()) form.loading.username(false);
    }
  });

  const onUsernameEndEditing = usePersistFn(() => void performAvailabilityCheck(readTyped()));
  // Browsers never call `onEndEditing`.
  const onUsernameBlur = usePersistFn(() => {
    if (Platform.OS === 'web') onUsernameEndEditing();
  });
  return {
    isAvailable,
    lastAvailableUserName,
    performAvailabilityCheck,
    onUsernameEndEditing,
    onUsernameBlur,
    usernameInputProps: { onEndEditing: onUsernameEndEditing, onBlur: onUsernameBlur },
  };
};
