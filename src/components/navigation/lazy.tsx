import {
  type ComponentType,
  createElement,
  type FunctionComponent,
  // biome-ignore lint/style/noRestrictedImports: this is the one place that may use it.
  lazy as lazyOnce,
  useEffect,
  useState,
} from 'react';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * Replaces a page whose code failed to load. Each mount loads the code again, so another failure affects only that
 * mount.
 */
const LoadAnew = <Props extends object>({ load, props }: { load: Load<Props>; props: Props }) => {
  const [Page, setPage] = useState<FunctionComponent<Props>>();
  // Not while rendering: React drops the state of a component that suspends before it has mounted.
  useEffect(() => setPage(() => lazyOnce(load)), [load]);
  return Page ? createElement(Page, props) : null;
};

/** The pages that `loadAhead` has loaded, by the function that loads them. */
const loadedAhead = new WeakMap<object, unknown>();

/** Loads a page's code before it opens. It then opens without a spinner, which React would show for at least 0.3 s. */
export const loadAhead = async (load: () => Promise<object>) => {
  loadedAhead.set(load, await load());
};

/** React doesn't suspend for a promise that calls back immediately. */
const settled = <Result,>(result: Result) =>
  // biome-ignore lint/suspicious/noThenProperty: this replaces a promise.
  ({ then: (resolve: (value: Result) => void) => resolve(result) }) as Promise<Result>;

/**
 * React's `lazy`, except that a failed load is not remembered. React's own keeps the failure for good,
 * so a page that was opened while the network was away could never be opened again.
 */
export const lazy = <Props extends object>(load: Load<Props>): FunctionComponent<Props> =>
  lazyOnce(() => {
    const page = loadedAhead.get(load) as Awaited<ReturnType<Load<Props>>> | undefined;
    if (page) return settled(page);
    return load().catch(() => ({ default: (props: Props) => <LoadAnew load={load} props={props} /> }));
  });
