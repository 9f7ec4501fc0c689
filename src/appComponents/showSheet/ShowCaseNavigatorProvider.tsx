import { type PropsWithChildren, useMemo } from 'react';
import { EnclosingSheetContext } from '@/components/navigation/EnclosingSheetContext';
import { useAudioController } from '@/components/playback/useAudioController';
import { useStableRef } from '@/services/observables/useStableRef';
import { generateContextVariables } from './generateContextVariables';
import { ShowCaseNavigatorContext } from './ShowCaseNavigatorContext';

export const ShowCaseNavigatorProvider = ({ children }: PropsWithChildren) => {
  const own = useStableRef(generateContextVariables);
  const muted$ = useAudioController()?.muted$ ?? own.muted$;
  const value = useMemo(() => ({ ...own, muted$ }), [own, muted$]);
  return (
    <ShowCaseNavigatorContext value={value}>
      <EnclosingSheetContext value={own.actions}>{children}</EnclosingSheetContext>
    </ShowCaseNavigatorContext>
  );
};
