import type { PendingMention } from '@/appComponents/showSheet/ShowCaseNavigatorContext';

export type MentionType = 'recentlyMentioned' | 'liveAudience' | 'followers';

/** A user who is suggested while a mention is being written. */
export type MentionSuggestion = PendingMention['mention'] & { mentionType: MentionType };
