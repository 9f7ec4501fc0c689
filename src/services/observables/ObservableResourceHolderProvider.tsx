import { type PropsWithChildren, Suspense, useEffect, useState } from 'react';
import { ObservableResourceHolder } from './ObservableResourceHolder';
import { ObservableResourceHolderContext, useObservableResourceHolder } from './useObservableResourceHolder';

/** Streams of `useObservable` whose key begins with `namespace` are closed when this provider unmounts. */
export const ObservableResourceHolderProvider = ({
  namespace,
  children,
}: PropsWithChildren<{ namespace: string }>) => {
  const outer = useObservableResourceHolder();
  const [holder] = useState(() => new ObservableResourceHolder(namespace, outer));
  useEffect(() => () => holder.close(), [holder]);
  return (
    <ObservableResourceHolderContext value={holder}>
      {/* Without this boundary, suspended children would discard the new holder too, and load again each time. */}
      <Suspense>{children}</Suspense>
    </ObservableResourceHolderContext>
  );
};
