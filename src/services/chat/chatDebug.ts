import { makeDebug } from '@/services/debug';

type ChatDebugArea =
  | 'sendMsgButton'
  | 'global'
  | 'settings'
  | 'gateway'
  | 'gatewayIO'
  | 'chatRoom'
  | 'messageContext'
  | 'messageAPI'
  | 'msgCountBadge';

/** These logs hold what people write to each other, so no setting switches them on: name an area here for a while. */
const areasUnderStudy: ChatDebugArea[] = [];

export const isChatDebugEnabled = (area: ChatDebugArea) => areasUnderStudy.includes(area);

export const makeChatDebug = (area: ChatDebugArea) => makeDebug(`chat:${area}`, isChatDebugEnabled(area));

/** What goes wrong in the chat always reaches the console. */
export const chatFailures = makeDebug('chat', true);
