import { useEffect } from 'react';
import { concat, defer, delay } from 'rxjs';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { showPracticeAlert } from './showPracticeAlert';

const isOff = safeMarkDevFlag(true);

const MINUTE = 60_000;

/** Shows the first reminder immediately, and each further one some minutes after the last one was dismissed. */
const reminders$ = concat(
  ...[5, 10, 30, 60].map((minutes) => defer(() => showPracticeAlert(minutes)).pipe(delay(minutes * MINUTE))),
);

/** Reminds hosts in practice mode that viewers can't find their show. `isOff` turns this off for now. */
export const PracticeModeAlert = () => {
  useEffect(() => {
    if (isOff) return;
    const reminding = reminders$.subscribe();
    return () => reminding.unsubscribe();
  }, []);
  return null;
};
