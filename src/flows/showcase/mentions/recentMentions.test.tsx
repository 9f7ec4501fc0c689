import { runLogoutSteps } from '@/services/session/onLogout';
import type { MentionSuggestion } from './MentionSuggestion';
import { recentMentions$ } from './recentMentions$';

test('whoever signs in next is not offered those whom the one before has mentioned', () => {
  const june: MentionSuggestion = { userId: 'june', username: 'june_w', mentionType: 'recentlyMentioned' };
  recentMentions$.next([june]);
  runLogoutSteps();
  expect(recentMentions$.value).toBeNull();
});
