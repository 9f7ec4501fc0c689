import { StackActions, useRoute } from '@react-navigation/native';
import { createContext, type PropsWithChildren, use, useEffect, useMemo, useRef, useState } from 'react';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';

interface ClipUpload {
  /** State of the last attempt. After a failure, leaving the flow would lose the draft. */
  status?: 'sending' | 'failed' | 'posted';
  /**
   * Runs `work` and closes the flow on success. Does nothing while another attempt runs or once the clip is posted.
   * `onDone` is called once, when the last attempt is over and the flow has closed.
   */
  finishFlow(work: () => Promise<boolean>, onDone?: () => void): void;
}

const ClipUploadContext = createContext<ClipUpload | undefined>(undefined);

/**
 * Route keys of flows that are posting or have posted. If the browser's Forward reopens one, it must not post again.
 */
const spent = new Set<string>();

/** Uploads the one clip of a clip flow, even if the seller leaves the flow meanwhile, and then closes the flow. */
export const ClipUploadProvider = ({ children }: PropsWithChildren) => {
  const navigation = useAppModalNavigation();
  const flow = useRoute().key;
  const [isSpent] = useState(() => spent.has(flow));
  const [status, setStatus] = useState<ClipUpload['status']>();
  const resolveGone = useRef<() => void>(undefined);
  const gone = useStableRef(() => new Promise<void>((resolve) => (resolveGone.current = resolve)));
  useEffect(() => () => resolveGone.current?.(), []);

  const close = usePersistFn(() => {
    // The seller may have left meanwhile, or another page may have opened over the flow.
    const { key, routes } = navigation.getState();
    if (routes.some((route) => route.key === flow))
      navigation.dispatch({ ...StackActions.pop(), source: flow, target: key });
  });
  // Close in an effect, after the forms have rendered with the new status. Otherwise, they would ask whether to discard
  // the clip that was just posted.
  const isOver = isSpent || status === 'posted';
  useEffect(() => {
    if (isOver) close();
  }, [isOver, close]);

  const tries = useRef(0);
  const finishFlow = usePersistFn(async (work: () => Promise<boolean>, onDone?: () => void) => {
    if (spent.has(flow)) return;
    spent.add(flow);
    tries.current += 1;
    const thisTry = tries.current;
    setStatus('sending');
    if (await work()) setStatus('posted');
    else {
      spent.delete(flow);
      setStatus('failed');
    }
    await gone;
    if (thisTry === tries.current) onDone?.();
  });
  const upload = useMemo(() => ({ status, finishFlow }), [status, finishFlow]);
  if (isSpent) return null;
  return <ClipUploadContext value={upload}>{children}</ClipUploadContext>;
};

export const useClipUpload = () => {
  const upload = use(ClipUploadContext);
  if (!upload) throw new Error('This works only inside the clip flow.');
  return upload;
};
