import { useCallback, useState } from 'react';
import { makeId } from '@/domain/basics/makeId';

/** The id of the element in which the web may show a captcha, and a function that makes a new one. */
export const useAuthCaptchaId = () => {
  const [id, setId] = useState(() => makeId());
  const renew = useCallback(() => setId(makeId()), []);
  return [id, renew] as const;
};
