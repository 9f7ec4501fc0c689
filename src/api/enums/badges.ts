import type { WordOf } from './WordOf';

export const AuditBadgeRequestStatusEnum = { Approved: 'APPROVED', EditRequire: 'EDIT_REQUIRE' } as const;
export type AuditBadgeRequestStatusEnum = WordOf<typeof AuditBadgeRequestStatusEnum>;

export const BadgeStatus = {
  Draft: 'DRAFT',
  Pending: 'PENDING',
  Approved: 'APPROVED',
  EditRequire: 'EDIT_REQUIRE',
} as const;
export type BadgeStatus = WordOf<typeof BadgeStatus>;
export { BadgeStatus as BadgeItemStatusEnum, BadgeStatus as SearchBadgesItemStatusEnum };

export const BadgeStep = {
  FillBaseInfo: 'FILL_BASE_INFO',
  UploadBadge: 'UPLOAD_BADGE',
  ConfirmBadge: 'CONFIRM_BADGE',
  ReviewBadge: 'REVIEW_BADGE',
} as const;
export type BadgeStep = WordOf<typeof BadgeStep>;
export {
  BadgeStep as BadgeItemCurrentStepEnum,
  BadgeStep as PatchBadgeRequestCurrentStepEnum,
  BadgeStep as SearchBadgesItemCurrentStepEnum,
};

export const BadgeLimit = {
  BadgeLimit5: 'Badge_LIMIT_5',
  BadgeLimit25: 'Badge_LIMIT_25',
  BadgeLimit100: 'Badge_LIMIT_100',
  BadgeLimit250: 'Badge_LIMIT_250',
  BadgeLimit500: 'Badge_LIMIT_500',
  BadgeLimit1000: 'Badge_LIMIT_1000',
  Unlimited: 'Unlimited',
} as const;
export type BadgeLimit = WordOf<typeof BadgeLimit>;
export {
  BadgeLimit as BadgeItemLimitEnum,
  BadgeLimit as CreateBadgeRequestLimitEnum,
  BadgeLimit as PatchBadgeRequestLimitEnum,
  BadgeLimit as SearchBadgesItemLimitEnum,
};
