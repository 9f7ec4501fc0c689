import { useState } from 'react';
import { useCheckedText } from '@/components/forms/useCheckedText';

const findFault = (code: string) => (code.trim() ? undefined : 'Please enter a valid invite code.');

export const useInviteCodeTextControl = () => {
  const [lastError, setLastError] = useState<string>();
  const { value, onChange, status, errorMsg, ...control } = useCheckedText(findFault);
  return {
    ...control,
    inviteCode: value,
    setInviteCode: (code: string) => {
      setLastError(undefined);
      onChange(code);
    },
    status: lastError ? ('invalid' as const) : status,
    errorMsg: lastError ?? errorMsg,
    setLastError,
  };
};
