import { GiveawayItemStatus } from '@/domain/enums/giveaways';
import type { GiveawayCondition } from './GiveawayCondition';
import type { GiveawayItem } from './GiveawayItem';

type WithStatus = Pick<GiveawayItem, 'status'>;

export const isOpenForEntries = ({ status }: WithStatus) => status === GiveawayItemStatus.created;

/** Whether the host can pick a winner. After one has declined, nobody else can enter, but the host can pick again. */
export const isWaitingForWinner = (giveaway: WithStatus) =>
  isOpenForEntries(giveaway) || giveaway.status === GiveawayItemStatus.winnerDeclined;

/** Whether the host can cancel the giveaway: until a winner has accepted, even while the host waits for the answer. */
export const isCancelable = (giveaway: WithStatus) =>
  isWaitingForWinner(giveaway) || giveaway.status === GiveawayItemStatus.sellerPickedWinner;

export const AudienceGiveawayDetailPageContentStatusType = {
  ConditionNotMatched: 'ConditionNotMatched',
  NotEntered: 'NotEntered',
  Entered: 'Entered',
} as const;
const { ConditionNotMatched, NotEntered, Entered } = AudienceGiveawayDetailPageContentStatusType;

/** A viewer's status in a giveaway that is open for entries. */
export type AudienceGiveawayDetailPageContentStatus =
  | { type: typeof ConditionNotMatched; condition: GiveawayCondition }
  | { type: typeof NotEntered }
  | { type: typeof Entered };

/** Takes the conditions that the viewer doesn't meet. They take precedence over an existing entry. */
export const audienceStatus = (
  [condition]: readonly GiveawayCondition[],
  hasEntered: boolean,
): AudienceGiveawayDetailPageContentStatus =>
  condition ? { type: ConditionNotMatched, condition } : { type: hasEntered ? Entered : NotEntered };
