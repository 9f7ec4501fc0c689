import { type ReactNode, useCallback, useState } from 'react';
import { AriaHiddenWhenCovered } from '@/components/modals/AriaHiddenWhenCovered';
import { HoldItemContext, type OpenMenu } from './HoldItemContext';
import { HoldItemMenu } from './HoldItemMenu';

/** Shows menus on top of its children. Mounted once, around everything that opens menus. */
export const HoldItemProvider = ({ children }: { children?: ReactNode }) => {
  const [open, setOpen] = useState<{ menu: OpenMenu; key: number }>();
  const present = useCallback(
    (menu: OpenMenu) => setOpen((last) => ({ menu, key: (last?.key ?? 0) + 1 })),
    [],
  );
  /** Removes the closed menu, but not a new one that was opened while it was closing. */
  const onClosed = (key: number) => () => setOpen((last) => (last?.key === key ? undefined : last));
  return (
    <HoldItemContext.Provider value={present}>
      <AriaHiddenWhenCovered isCovered={open !== undefined}>{children}</AriaHiddenWhenCovered>
      {open && <HoldItemMenu key={open.key} {...open.menu} onClosed={onClosed(open.key)} />}
    </HoldItemContext.Provider>
  );
};
