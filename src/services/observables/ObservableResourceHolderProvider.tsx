import { type PropsWithChildren, Suspense, useEffect, useState } from 'react';
import { ObservableResourceHolder } from './ObservableResourceHolder';
import { ObservableResourceHolderContext, useObservableResourceHolder } from './useObservableResourceHolder';

/** Keys that begin with the namespace live as long as this provider. */
export const ObservableResourceHolderProvider = ({
  namespace,
  children,
}: PropsWithChildren<{ namespace: string }>) => {
  const outer = useObservableResourceHolder();
  const [holder] = useState(() => new ObservableResourceHolder(namespace, outer));
  useEffect(() => () => holder.close(), [holder]);
  return (
    <ObservableResourceHolderContext value={holder}>
      {/* A wait that went further up would take this holder along, and every try would start anew. */}
      <Suspense>{children}</Suspense>
    </ObservableResourceHolderContext>
  );
};
