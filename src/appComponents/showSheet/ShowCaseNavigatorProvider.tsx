import { type PropsWithChildren, useMemo } from 'react';
import { EnclosingSheetContext } from '@/components/navigation/EnclosingSheetContext';
import { useAudioController } from '@/components/playback/useAudioController';
import type { WayIn } from '@/domain/show/onAir';
import { useStableRef } from '@/services/observables/useStableRef';
import { generateContextVariables } from './generateContextVariables';
import { ShowCaseNavigatorContext } from './ShowCaseNavigatorContext';

interface ShowCaseNavigatorProviderProps {
  /** Defaults to `opened`. */
  wayIn?: WayIn;
}

export const ShowCaseNavigatorProvider = ({
  wayIn,
  children,
}: PropsWithChildren<ShowCaseNavigatorProviderProps>) => {
  const own = useStableRef(() => generateContextVariables(wayIn));
  const muted$ = useAudioController()?.muted$ ?? own.muted$;
  const value = useMemo(() => ({ ...own, muted$ }), [own, muted$]);
  return (
    <ShowCaseNavigatorContext value={value}>
      <EnclosingSheetContext value={own.actions}>{children}</EnclosingSheetContext>
    </ShowCaseNavigatorContext>
  );
};
