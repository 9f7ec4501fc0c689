import { GiveawayCriteria } from '@/api/enums/shows';

/** What a viewer must have done in the show before entering a giveaway. */
export const GiveawayCondition = { Share: 'Share', Comment: 'Comment' } as const;
export type GiveawayCondition = keyof typeof GiveawayCondition;

/** The API's value for each condition, in live and in upcoming shows. */
export const criteriaOfCondition: Record<GiveawayCondition, GiveawayCriteria> = {
  Share: GiveawayCriteria.ShareToEnter,
  Comment: GiveawayCriteria.CommentToEnter,
};

/** Ignores criteria that this version of the app doesn't know. */
export const conditionsOfCriteria = (criteria: readonly (string | undefined)[]) =>
  Object.values(GiveawayCondition).filter((condition) => criteria.includes(criteriaOfCondition[condition]));
