import type { RefObject } from 'react';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import { whenIdle } from '@/components/snackbar/whenIdle';

/** Opens a screen of the show's sheet as soon as the app is idle. */
export const presentWhenSettled = (
  actions: RefObject<ShowCaseActionsHandle | null>,
  ...screen: Parameters<ShowCaseActionsHandle['present']>
) => whenIdle(() => actions.current?.present(...screen));
