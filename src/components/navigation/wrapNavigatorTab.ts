import type { ComponentType } from 'react';
import { type PageMetaArgument, type PageOptions, wrapPage } from './wrapPage';

/** Makes a component a tab inside a page. It uses the page's visibility. */
export const wrapNavigatorTab = <Params extends object, Options extends object>(
  Tab: ComponentType<Params>,
  options?: PageOptions<Params, Options>,
  meta?: PageMetaArgument,
) => wrapPage({}, Tab, options, meta);
