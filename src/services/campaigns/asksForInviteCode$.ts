import { BehaviorSubject } from 'rxjs';

/** Whether a new user can still enter an invite code. The campaign link that brought them here has to wait for that. */
export const asksForInviteCode$ = new BehaviorSubject(false);
