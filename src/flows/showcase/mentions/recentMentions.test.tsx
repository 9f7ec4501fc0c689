/*
 * Checks that the recently mentioned users do not outlive a session.
 */
import { runLogoutSteps } from '@/services/session/onLogout';
import type { MentionSuggestion } from './MentionSuggestion';
import { recentMentions$ } from './recentMentions$';

test('logging out clears the recently mentioned users', () => {
  const june: MentionSuggestion = { userId: 'june', username: 'june_w', mentionType: 'recentlyMentioned' };
  recentMentions$.next([june]);
  // Importing recentMentions$ has already registered the step that runs here.
  runLogoutSteps();
  expect(recentMentions$.value).toBeNull();
});
