import { onLogout } from '@/services/session/onLogout';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import type { MentionSuggestion } from './MentionSuggestion';

/** The users whom the viewer has mentioned lately, in any show, the latest first. */
export const recentMentions$ = AppStorage.behaviorSubject$<MentionSuggestion[]>(Key.RecentMentioned);
onLogout(() => recentMentions$.next(null));
