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

/** These logs contain private messages, so no setting enables them. To debug an area, add it here for a while. */
const areasUnderStudy: ChatDebugArea[] = [];

export const isChatDebugEnabled = (area: ChatDebugArea) => areasUnderStudy.includes(area);

export const makeChatDebug = (area: ChatDebugArea) => makeDebug(`chat:${area}`, isChatDebugEnabled(area));

/** Logs chat errors, whichever areas are enabled. */
export const chatFailures = makeDebug('chat', true);
