import { BehaviorSubject } from 'rxjs';

/** The campaign's own parameters as last seen in an address: `utm_source`, `utm_campaign`, ... */
export const utmParameters$ = new BehaviorSubject<Record<string, string>>({});
