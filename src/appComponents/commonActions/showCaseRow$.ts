import { BehaviorSubject } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';

/** The shows through which the show room lets its visitor move. */
export const showCaseRow$ = new BehaviorSubject<CurrentShow[]>([]);
