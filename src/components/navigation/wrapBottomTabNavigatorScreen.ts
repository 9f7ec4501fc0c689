import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { defaultPageMeta } from './defaultPageMeta';
import { RxAutoHangUpProviderForPage } from './RxAutoHangUpProviderForPage';
import { type PageMetaArgument, type PageOptions, wrapPage } from './wrapPage';

/** Makes a component one of the main tabs, which tracks its own visibility and has the app's title by default. */
export const wrapBottomTabNavigatorScreen = <Params extends object>(
  Page: ComponentType<Params>,
  options: PageOptions<Params, BottomTabNavigationOptions> = {},
  meta?: PageMetaArgument,
) => wrapPage({ Scope: RxAutoHangUpProviderForPage, defaultMeta: defaultPageMeta }, Page, options, meta);
