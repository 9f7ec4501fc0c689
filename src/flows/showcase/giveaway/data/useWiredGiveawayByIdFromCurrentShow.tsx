import { useEffect } from 'react';
import { scan } from 'rxjs';
import { useNavBack } from '@/components/navigation/useNavBack';
import { Notification } from '@/components/snackbar/Notification';
import { presentSnackbar } from '@/components/snackbar/presentSnackbar';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import { useGiveawayShowRef } from './useGiveawayShowRef';
import { useGiveawayStream } from './useGiveawayStream';

/** Leaves the page if the giveaway doesn't exist. If it is deleted later, the page keeps its last state. */
export const useWiredGiveawayByIdFromCurrentShow = (giveawayId: string) => {
  const giveaway = useGiveawayStream<GiveawayItem | null | undefined>(
    giveawayId,
    (giveaways, showRef) =>
      giveaways.getGiveawayById(showRef, giveawayId).pipe(scan((last, current) => current ?? last)),
    undefined,
  );
  const isMissing = !useGiveawayShowRef() || giveaway === null;
  const goBack = useNavBack();
  useEffect(() => {
    if (!isMissing) return;
    presentSnackbar({ children: <Notification title="Giveaway not exists" /> });
    goBack();
  }, [isMissing, goBack]);
  return giveaway ?? undefined;
};
