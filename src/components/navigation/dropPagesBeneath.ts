import type { RootNavigation } from './routes';

/**
 * Does nothing in the phone app, where closing a flow closes all its pages. Browsers must first close the pages beneath
 * the front one (see dropPagesBeneath.web.ts).
 */
export const dropPagesBeneath = async (
  _rootStack: RootNavigation,
  _flow: ReturnType<RootNavigation['getState']>['routes'][number]['state'],
) => {};
