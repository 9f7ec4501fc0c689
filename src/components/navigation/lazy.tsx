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

/** Replaces a page whose code failed to load. Each mount loads it again, so a new failure ends with that mount. */
const LoadAnew = <Props extends object>({ load, props }: { load: Load<Props>; props: Props }) => {
  const [Page, setPage] = useState<FunctionComponent<Props>>();
  // Not while rendering: React drops the state of a component that suspends before it has mounted.
  useEffect(() => setPage(() => lazyOnce(load)), [load]);
  return Page ? createElement(Page, props) : null;
};

/**
 * React's `lazy`, except that a failed load is not remembered. React's own keeps the failure for good,
 * so a page that was opened while the network was away could never be opened again.
 */
export const lazy = <Props extends object>(load: Load<Props>): FunctionComponent<Props> =>
  lazyOnce(() => load().catch(() => ({ default: (props: Props) => <LoadAnew load={load} props={props} /> })));
