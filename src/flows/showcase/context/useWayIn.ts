import { useState } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { WayIn } from '@/domain/show/onAir';
import { showInfo } from '@/domain/show/showInfo';
import { isBackForwardNavigation, isReloaded } from '@/services/linking/broughtBack';
import { useIsInitialIndex } from './useIsInitialIndex';
import { useShowcaseRouteParams } from './useShowcaseRouteParams';

export const useWayIn = (show: CurrentShow, isNested: boolean): WayIn => {
  const isInitialShow = useIsInitialIndex();
  const { urlCode, present } = useShowcaseRouteParams();
  const { identifier } = showInfo(show);
  const [firstIdentifier] = useState(identifier);
  if (isNested || !isInitialShow || identifier !== firstIdentifier) return 'passing';
  const path = `/${urlCode}`;
  if (isBackForwardNavigation(path)) return 'returned';
  if (isReloaded(path)) return 'reloaded';
  return present ? 'errand' : 'opened';
};
