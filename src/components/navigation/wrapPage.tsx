import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import {
  type ComponentType,
  createElement,
  Fragment,
  memo,
  type PropsWithChildren,
  type ReactNode,
  Suspense,
  useMemo,
} from 'react';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { FailedPage } from '@/components/errors/FailedPage';
import { LatePageLoading } from './LatePageLoading';
import { PageLoading } from './PageLoading';
import { PageMeta, type PageMetaProps } from './PageMeta';
import { useBrowserBack } from './useBrowserBack';

/** What a page's options may depend on: the route with which it was opened, and its navigation. */
interface PageOptionsInput<Params> {
  route: { key: string; name: string; params?: Partial<Params> };
  navigation: NavigationProp<ParamListBase>;
}
type WithFallback<Options> = Options & { suspenseFallback?: ReactNode };
export type PageOptions<Params, Options> =
  WithFallback<Options> | ((input: PageOptionsInput<Params>) => WithFallback<Options>);

/** Besides title and description a page may set further properties of its navigator's screen. */
export type PageMetaArgument = PageMetaProps & { [screenProperty: string]: unknown };

/** What a navigator needs of a wrapped page, whatever its parameters. */
export interface PageScreen {
  (props: object): ReactNode;
  options?: PageOptions<never, object>;
  extraProps: object;
}
/** A page made into a screen: it receives its route's parameters as properties. */
export interface WrappedPage<Params = object> extends PageScreen {
  component: ComponentType<Params>;
}

interface WrapperFamily {
  Scope?: ComponentType<PropsWithChildren>;
  defaultMeta?: PageMetaProps;
}

export const wrapPage = <Params extends object>(
  { Scope = Fragment, defaultMeta }: WrapperFamily,
  Page: ComponentType<Params>,
  options?: PageOptions<Params, object>,
  { title, description, ...extraProps }: PageMetaArgument = { ...defaultMeta },
): WrappedPage<Params> => {
  const Wrapped = () => {
    const route = useRoute();
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    useBrowserBack();
    const { suspenseFallback = <LatePageLoading /> } = useMemo((): WithFallback<object> => {
      const input = { route: route as PageOptionsInput<Params>['route'], navigation };
      return (typeof options === 'function' ? options(input) : options) ?? {};
    }, [route, navigation]);
    return (
      <Scope>
        <PageMeta title={title} description={description} />
        <ErrorBoundary fallback={FailedPage}>
          <Suspense fallback={suspenseFallback}>{createElement(Page, route.params as Params)}</Suspense>
        </ErrorBoundary>
      </Scope>
    );
  };
  return Object.assign(memo(Wrapped), { component: Page, options, extraProps });
};

/** Shows a spinner while the page's code loads, unless the options name something else to show. */
export const withPageLoading = <Params, Options extends object>(
  options?: PageOptions<Params, Options>,
): PageOptions<Params, Options> => {
  const suspenseFallback = <PageLoading />;
  return typeof options === 'function'
    ? (input) => ({ suspenseFallback, ...options(input) })
    : ({ suspenseFallback, ...options } as WithFallback<Options>);
};
