import { GiveawayItemStatus } from '@/domain/enums/giveaways';
import type { GiveawayCondition } from './GiveawayCondition';
import type { GiveawayItem } from './GiveawayItem';

type WithStatus = Pick<GiveawayItem, 'status'>;

export const isOpenForEntries = ({ status }: WithStatus) => status === GiveawayItemStatus.created;

/** The host may pick. After a winner has declined nobody enters any more, but the host picks again. */
export const isWaitingForWinner = (giveaway: WithStatus) =>
  isOpenForEntries(giveaway) || giveaway.status === GiveawayItemStatus.winnerDeclined;

/** Also while a winner keeps the host waiting for an answer. */
export const isCancelable = (giveaway: WithStatus) =>
  isWaitingForWinner(giveaway) || giveaway.status === GiveawayItemStatus.sellerPickedWinner;

export const AudienceGiveawayDetailPageContentStatusType = {
  ConditionNotMatched: 'ConditionNotMatched',
  NotEntered: 'NotEntered',
  Entered: 'Entered',
} as const;
const { ConditionNotMatched, NotEntered, Entered } = AudienceGiveawayDetailPageContentStatusType;

/** Where a viewer stands in a giveaway that is open for entries. */
export type AudienceGiveawayDetailPageContentStatus =
  | { type: typeof ConditionNotMatched; condition: GiveawayCondition }
  | { type: typeof NotEntered }
  | { type: typeof Entered };

/** An unmet condition counts even against an entry that is made already. */
export const audienceStatus = (
  [condition]: readonly GiveawayCondition[],
  hasEntered: boolean,
): AudienceGiveawayDetailPageContentStatus =>
  condition ? { type: ConditionNotMatched, condition } : { type: hasEntered ? Entered : NotEntered };
