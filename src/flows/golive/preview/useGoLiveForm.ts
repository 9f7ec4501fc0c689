import { useCallback, useEffect } from 'react';
import { useForm } from '@/components/forms/useForm';
import { ShowPermission } from '@/domain/enums/shows';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { optional } from '@/domain/validators/optional';
import { required } from '@/domain/validators/required';
import { allActiveEventTemplates } from '@/flows/golive/events/allActiveEventTemplates';
import { ShowMode } from '@/flows/golive/showMode/ShowMode';
import { useObservable } from '@/services/observables/useObservable';
import type { GoLiveValues } from './createLiveStreamRequest';
import { myNextUpcomingShows } from './myNextUpcomingShows';

const noShows: UpcomingShow[] = [];

/** What the seller says of a new show, by hand or by choosing one that was announced. */
export const useGoLiveForm = (isPickupEnabled: boolean, upcomingShowId: string | undefined) => {
  const upcomingShows = useObservable(myNextUpcomingShows, 'my-next-upcoming-shows', noShows);
  const templates = useObservable(allActiveEventTemplates, 'all-active-event-templates', null);
  const form = useForm<GoLiveValues>({
    title: { defaultValue: '' },
    practiceMode: { defaultValue: false },
    upcomingShow: { valid: optional },
    event: { defaultValue: [] },
    showMode: {
      defaultValue: isPickupEnabled ? ShowMode.ShippingPickup : ShowMode.Shipping,
      valid: required,
    },
    isNftGated: { defaultValue: false },
    isPatreonGated: { defaultValue: false },
  });

  const { updateAll } = form;
  const pickUpcomingShow = useCallback(
    (show: UpcomingShow | undefined) =>
      updateAll((values) => {
        if (!show) return { ...values, upcomingShow: undefined };
        const entry = templates?.find(
          ({ event, template }) => event.id === show.eventId && template.id === show.eventTemplateId,
        );
        return {
          ...values,
          title: show.title,
          practiceMode: show.permission === ShowPermission.None,
          event: entry ? [entry] : [],
          upcomingShow: show,
        };
      }),
    [templates, updateAll],
  );
  useEffect(() => {
    const preselected = upcomingShows.find(({ id }) => id === upcomingShowId);
    if (preselected) pickUpcomingShow(preselected);
  }, [upcomingShows, upcomingShowId, pickUpcomingShow]);
  return { form, upcomingShows, pickUpcomingShow };
};
