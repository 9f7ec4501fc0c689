import type { ServiceFactory } from '@/services/registry/serviceFactory';

/** The signed-in user's conversations, the latest first. Assumes that one page holds them all. */
export const fetchChatSessions = async (defaultService: ServiceFactory['defaultService']) =>
  (await defaultService.chatControllerGetSessions({ cursor: 0, limit: 500 })).data;
