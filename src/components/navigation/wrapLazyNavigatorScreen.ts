import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { wrapNavigatorScreen } from './wrapNavigatorScreen';
import { type PageMetaArgument, type PageOptions, withPageLoading } from './wrapPage';

/** `wrapNavigatorScreen` for a page made with `lazy`: a spinner shows while its code loads. */
export const wrapLazyNavigatorScreen = <Params extends object>(
  Page: ComponentType<Params>,
  options?: PageOptions<Params, StackNavigationOptions>,
  meta?: PageMetaArgument,
) => wrapNavigatorScreen(Page, withPageLoading(options), meta);
