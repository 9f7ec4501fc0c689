import { EMPTY, type Subscription } from 'rxjs';

/** A phone's app has one window. */
export const answerOtherWindows = (_isBuying: () => boolean): Subscription => EMPTY.subscribe();

/** Whether a guest is buying in another window, which shares the sign-in. */
export const isBuyingElsewhere = async () => false;
