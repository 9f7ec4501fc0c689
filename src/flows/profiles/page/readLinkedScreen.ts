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
 * The tab and the query parameters of the link that opened the page. If the link started the app, they are in the
 * route's state, otherwise in its params.
 */
export const readLinkedScreen = ({ params }: NestedScreen, state: OpenRoutes | undefined): LinkedScreen => {
  const [, started] = currentRouteFromState('', state);
  const { screen, params: query = {} }: NestedScreen = started
    ? { screen: started.name, params: started.params }
    : { ...params };
  return { tab: screen as LinkedScreen['tab'], query: { ...query } };
};
