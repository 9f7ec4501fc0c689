import { type ReactNode, useCallback, useState } from 'react';
import { Beneath } from '@/components/modals/Beneath';
import { HoldItemContext, type OpenMenu } from './HoldItemContext';
import { HoldItemMenu } from './HoldItemMenu';

/** Mounted once, above everything that opens menus: it shows them over all of that. */
export const HoldItemProvider = ({ children }: { children?: ReactNode }) => {
  const [open, setOpen] = useState<{ menu: OpenMenu; key: number }>();
  const present = useCallback(
    (menu: OpenMenu) => setOpen((last) => ({ menu, key: (last?.key ?? 0) + 1 })),
    [],
  );
  /** Another menu may have been opened while this one was closing. */
  const onClosed = (key: number) => () => setOpen((last) => (last?.key === key ? undefined : last));
  return (
    <HoldItemContext.Provider value={present}>
      <Beneath isCovered={open !== undefined}>{children}</Beneath>
      {open && <HoldItemMenu key={open.key} {...open.menu} onClosed={onClosed(open.key)} />}
    </HoldItemContext.Provider>
  );
};
