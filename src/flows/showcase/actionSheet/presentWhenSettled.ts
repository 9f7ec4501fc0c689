import type { RefObject } from 'react';
import { afterInteractions } from '@/components/snackbar/afterInteractions';
import type { ShowCaseActionsHandle } from '@/flows/showcase/context/ShowCaseActionsHandle';

/** Opens a screen of the show's sheet once nothing moves any more. */
export const presentWhenSettled = (
  actions: RefObject<ShowCaseActionsHandle | null>,
  ...screen: Parameters<ShowCaseActionsHandle['present']>
) => afterInteractions(() => actions.current?.present(...screen));
