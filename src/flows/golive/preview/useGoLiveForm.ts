import { useCallback, useLayoutEffect } from 'react';
import { map, of } from 'rxjs';
import { useForm } from '@/components/forms/useForm';
import { ShowPermission } from '@/domain/enums/shows';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { optional } from '@/domain/validators/optional';
import { required } from '@/domain/validators/required';
import type { ActiveEventTemplate } from '@/flows/golive/events/ActiveEventTemplate';
import { allActiveEventTemplates } from '@/flows/golive/events/allActiveEventTemplates';
import { ShowMode } from '@/flows/golive/showMode/ShowMode';
import { docQuery } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { upcomingShowDoc } from '@/services/shows/showDocuments';
import type { GoLiveValues } from './createLiveStreamRequest';
import { myNextUpcomingShows } from './myNextUpcomingShows';

const announcedValues = (
  { title, permission, eventId, eventTemplateId }: UpcomingShow,
  templates: ActiveEventTemplate[] | null,
) => ({
  title,
  practiceMode: permission === ShowPermission.None,
  event: (templates ?? []).filter(
    ({ event, template }) => event.id === eventId && template.id === eventTemplateId,
  ),
});

/** The form for a new live show, filled in by hand or from a chosen upcoming show. */
export const useGoLiveForm = (isPickupEnabled: boolean, upcomingShowId: string | undefined) => {
  const upcomingShows = useObservable(myNextUpcomingShows, 'my-next-upcoming-shows', null);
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

  const { value, touched, update, updateAll } = form;
  const pickUpcomingShow = useCallback(
    (show: UpcomingShow | undefined) => {
      update.upcomingShow(show);
      if (show) updateAll((values) => ({ ...values, ...announcedValues(show, templates) }));
    },
    [templates, update, updateAll],
  );
  const chosenId = touched.upcomingShow ? value.upcomingShow?.id : upcomingShowId;
  // The seller may delete the show on another device. `upcomingShows` contains only the next five, so a show that is
  // missing there may still exist.
  const isDeleted = useObservable(
    () => (chosenId ? docQuery(upcomingShowDoc(chosenId)).pipe(map(({ exists }) => !exists)) : of(false)),
    `is-upcoming-show-deleted/${chosenId}`,
    false,
  );
  // Fills in the chosen upcoming show, and does so again on each update, as the events may load later. Fields that the
  // seller has edited stay.
  useLayoutEffect(() => {
    // The server refuses to start a deleted show.
    if (isDeleted) return update.upcomingShow(undefined);
    const chosen = upcomingShows?.find(({ id }) => id === chosenId);
    if (!chosen) return;
    updateAll((values) => {
      const changed = Object.entries(values).filter(([name]) => name in touched);
      return {
        ...values,
        ...announcedValues(chosen, templates),
        upcomingShow: chosen,
        ...Object.fromEntries(changed),
      };
    });
  }, [upcomingShows, chosenId, isDeleted, templates, touched, update, updateAll]);
  return {
    form,
    upcomingShows: upcomingShows ?? [],
    pickUpcomingShow,
    /** False while the chosen upcoming show is still loading: the live show would start without it or its event. */
    isChoiceKnown: chosenId === undefined || (!!upcomingShows && !!templates),
  };
};
