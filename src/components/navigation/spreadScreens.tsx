import type { ComponentType, ReactElement } from 'react';
import type { PageScreen } from './wrapPage';

type PageTable = Record<string, PageScreen>;

/** The `Screen` component of any navigator. `never`, because its properties depend on the navigator. */
type AnyScreen = (config: never) => null;

const spread = (
  Screen: AnyScreen,
  table: PageTable,
  initialParamsOf: (name: string) => object | undefined,
) => {
  const ScreenOfAny = Screen as unknown as ComponentType<object>;
  return Object.entries(table).map(([name, page]): ReactElement => {
    const config = { name, component: page, options: page.options, initialParams: initialParamsOf(name) };
    return <ScreenOfAny key={name} {...config} {...page.extraProps} />;
  });
};

/** A navigator's screens, made from a table of wrapped pages. Only the initial one gets the parameters. */
export const spreadScreens = (
  Screen: AnyScreen,
  table: PageTable,
  initialName?: string,
  initialParams?: object,
) => spread(Screen, table, (name) => (name === initialName ? initialParams : undefined));

/** The main tabs, made in the same way. */
export const spreadBottomTabs = spreadScreens;

/** Tabs inside a page are about the same thing, so each gets the parameters. */
export const spreadTabs = (
  Screen: AnyScreen,
  table: PageTable,
  _initialName?: string,
  initialParams?: object,
) => spread(Screen, table, () => initialParams);
