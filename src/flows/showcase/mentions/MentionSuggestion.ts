import type { PendingMention } from '@/appComponents/showSheet/ShowCaseNavigatorContext';

export type MentionType = 'recentlyMentioned' | 'liveAudience' | 'followers';

/** Somebody who may be meant by the name that is being written. */
export type MentionSuggestion = PendingMention['mention'] & { mentionType: MentionType };
