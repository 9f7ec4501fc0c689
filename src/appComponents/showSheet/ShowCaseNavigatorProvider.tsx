import { type PropsWithChildren, useMemo } from 'react';
import { EnclosingSheetContext } from '@/components/navigation/EnclosingSheetContext';
import { useAudioController } from '@/components/playback/useAudioController';
import { useStableRef } from '@/services/observables/useStableRef';
import { generateContextVariables } from './generateContextVariables';
import { ShowCaseNavigatorContext } from './ShowCaseNavigatorContext';

interface ShowCaseNavigatorProviderProps {
  /** What the room's `mayFilm$` begins with: true unless given. */
  mayFilm?: boolean;
}

export const ShowCaseNavigatorProvider = ({
  mayFilm,
  children,
}: PropsWithChildren<ShowCaseNavigatorProviderProps>) => {
  const own = useStableRef(() => generateContextVariables(mayFilm));
  const muted$ = useAudioController()?.muted$ ?? own.muted$;
  const value = useMemo(() => ({ ...own, muted$ }), [own, muted$]);
  return (
    <ShowCaseNavigatorContext value={value}>
      <EnclosingSheetContext value={own.actions}>{children}</EnclosingSheetContext>
    </ShowCaseNavigatorContext>
  );
};
