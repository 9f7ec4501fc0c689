import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { wrapBottomTabNavigatorScreen } from './wrapBottomTabNavigatorScreen';
import { type PageMetaArgument, type PageOptions, withPageLoading } from './wrapPage';

/** `wrapBottomTabNavigatorScreen` for a page made with `lazy`: a spinner shows while its code loads. */
export const wrapLazyBottomTabNavigatorScreen = <Params extends object>(
  Page: ComponentType<Params>,
  options?: PageOptions<Params, BottomTabNavigationOptions>,
  meta?: PageMetaArgument,
) => wrapBottomTabNavigatorScreen(Page, withPageLoading(options), meta);
