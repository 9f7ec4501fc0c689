import { BehaviorSubject } from 'rxjs';

/** While a newcomer may still enter an invite code: it comes before the link that brought them here. */
export const asksForInviteCode$ = new BehaviorSubject(false);
