import { BehaviorSubject } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';

/** The shows between which the viewer can move on the show case page. */
export const showCaseRow$ = new BehaviorSubject<CurrentShow[]>([]);
