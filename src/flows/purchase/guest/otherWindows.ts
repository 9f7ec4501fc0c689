import { EMPTY, type Subscription } from 'rxjs';

/** Does nothing: the phone app has only one window. */
export const answerOtherWindows = (_isBuying: () => boolean): Subscription => EMPTY.subscribe();

/** Whether a guest is buying in another window, which shares the sign-in. */
export const isBuyingElsewhere = async () => false;
