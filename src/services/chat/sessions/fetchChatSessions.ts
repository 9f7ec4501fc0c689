import type { ServiceFactory } from '@/services/registry/serviceFactory';

/** The signed-in user's conversations, the latest first. One page is taken to hold them all. */
export const fetchChatSessions = async (defaultService: ServiceFactory['defaultService']) =>
  (await defaultService.chatControllerGetSessions({ cursor: 0, limit: 500 })).data;
