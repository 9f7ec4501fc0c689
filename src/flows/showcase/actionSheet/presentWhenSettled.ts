import type { RefObject } from 'react';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import { afterInteractions } from '@/components/snackbar/afterInteractions';

/** Opens a screen of the show's sheet as soon as the app is idle. */
export const presentWhenSettled = (
  actions: RefObject<ShowCaseActionsHandle | null>,
  ...screen: Parameters<ShowCaseActionsHandle['present']>
) => afterInteractions(() => actions.current?.present(...screen));
