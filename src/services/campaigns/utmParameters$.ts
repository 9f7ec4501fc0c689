import { BehaviorSubject } from 'rxjs';

/** The UTM parameters of the last campaign URL: `utm_source`, `utm_campaign`, ... */
export const utmParameters$ = new BehaviorSubject<Record<string, string>>({});
