import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { RxAutoHangUpProviderForPage } from './RxAutoHangUpProviderForPage';
import { type PageMetaArgument, type PageOptions, wrapPage } from './wrapPage';

/** Makes a component a page of a stack; its route's parameters arrive as properties. */
export const wrapNavigatorScreen = <Params extends object>(
  Page: ComponentType<Params>,
  options?: PageOptions<Params, StackNavigationOptions>,
  meta?: PageMetaArgument,
) => wrapPage({ Scope: RxAutoHangUpProviderForPage }, Page, options, meta);
