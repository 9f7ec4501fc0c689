import { GiveawayCriteria } from '@/api/enums/shows';

/** What a viewer must have done in the show before entering. */
export const GiveawayCondition = { Share: 'Share', Comment: 'Comment' } as const;
export type GiveawayCondition = keyof typeof GiveawayCondition;

/** The API's word for each condition, in live and in upcoming shows. */
export const criteriaOfCondition: Record<GiveawayCondition, GiveawayCriteria> = {
  Share: GiveawayCriteria.ShareToEnter,
  Comment: GiveawayCriteria.CommentToEnter,
};

/** A word that this app does not know names no condition. */
export const conditionsOfCriteria = (criteria: readonly (string | undefined)[]) =>
  Object.values(GiveawayCondition).filter((condition) => criteria.includes(criteriaOfCondition[condition]));
