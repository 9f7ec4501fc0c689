import { useContext, useEffect } from 'react';
import { SheetDragContext } from './SheetDragContext';

/** For a page that needs an answer: while it is shown, neither a drag nor the backdrop closes its sheet. */
export const usePreventDragToDismissWhenMounted = (prevent = true) => {
  const preventDismiss = useContext(SheetDragContext)?.preventDismiss;
  useEffect(() => (prevent ? preventDismiss?.() : undefined), [prevent, preventDismiss]);
};
