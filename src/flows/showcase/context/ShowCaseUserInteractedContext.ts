import { createContext } from 'react';
import type { BehaviorSubject } from 'rxjs';

/** Whether the user has used a control of the page or preview; it never turns back to false. */
export const ShowCaseUserInteractedContext = createContext<
  { interacted$: BehaviorSubject<boolean> } | undefined
>(undefined);
