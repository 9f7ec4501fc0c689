import type { ProfileTabParamList } from '@/components/navigation/routes';
import { currentRouteFromState, type OpenRoutes } from '@/domain/basics/currentRouteFromState';

export interface NestedScreen {
  screen?: string;
  params?: object;
}
interface LinkedScreen {
  tab?: keyof ProfileTabParamList;
  query: Readonly<Record<string, string | undefined>>;
}

/**
 * The tab that a link names, and the link's query. A link that starts the app is found in the route's state,
 * one that comes later in its parameters.
 */
export const readLinkedScreen = ({ params }: NestedScreen, state: OpenRoutes | undefined): LinkedScreen => {
  const [, started] = currentRouteFromState('', state);
  const { screen, params: query = {} }: NestedScreen = started
    ? { screen: started.name, params: started.params }
    : { ...params };
  return { tab: screen as LinkedScreen['tab'], query: { ...query } };
};
