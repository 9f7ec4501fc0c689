import { useEffect } from 'react';
import { concat, defer, delay } from 'rxjs';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { showPracticeAlert } from './showPracticeAlert';

const isOff = safeMarkDevFlag(true);

const MINUTE = 60_000;

/** Each shows at once, and the next one so many minutes after it was dismissed. */
const reminders$ = concat(
  ...[5, 10, 30, 60].map((minutes) => defer(() => showPracticeAlert(minutes)).pipe(delay(minutes * MINUTE))),
);

/** Reminds hosts who practise that nobody finds their show. */
export const PracticeModeAlert = () => {
  useEffect(() => {
    if (isOff) return;
    const reminding = reminders$.subscribe();
    return () => reminding.unsubscribe();
  }, []);
  return null;
};
