import type { ComponentType } from 'react';
import { wrapNavigatorTab } from './wrapNavigatorTab';
import { type PageMetaArgument, type PageOptions, withPageLoading } from './wrapPage';

/** `wrapNavigatorTab` for a tab made with `lazy`: a spinner shows while its code loads. */
export const wrapLazyNavigatorTab = <Params extends object, Options extends object>(
  Tab: ComponentType<Params>,
  options?: PageOptions<Params, Options>,
  meta?: PageMetaArgument,
) => wrapNavigatorTab(Tab, withPageLoading(options), meta);
