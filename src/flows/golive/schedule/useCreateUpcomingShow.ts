import type { ProfileUserType } from '@/domain/enums/users';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { permissionFor } from '@/flows/golive/permissionFor';
import { useTask } from '@/services/async/useTask';
import { cloud, type DataWithId } from '@/services/cloud';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { addOnce } from '@/services/rest/addOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { deleteUpcomingShow } from '@/services/shows/deleteUpcomingShow';
import { uploadFile } from '@/services/uploads/uploadFile';
import { requireTimeToCome } from './requireTimeToCome';
import type { ScheduleShowFormValue } from './ScheduleParamList';

/**
 * The last request for each video, kept until one succeeds. If only the response was lost, the show exists: if the
 * seller has edited the form since, that show is deleted before the new one is created.
 */
const unconfirmed = new Map<string, ScheduleShowFormValue>();

/** Uploads both files and announces the show. The progress is that of the video alone. */
export const useCreateUpcomingShow = () => {
  const { upcomingShowService } = useServiceFactory();
  return useTask(
    async (
      show: ScheduleShowFormValue,
      userType: ProfileUserType | undefined,
      onProgressChanged: (part: number) => void,
    ) => {
      const sellerId = requireUserId();
      const [entry] = show.event;
      const announce = async () => {
        requireTimeToCome(show.date);
        const [previewVideoURL, coverImage] = await Promise.all([
          uploadFile({ uri: show.video, type: 'video', onProgressChanged }),
          uploadFile({ uri: show.cover, type: 'photo' }),
        ]);
        return upcomingShowService.upcomingShowApiControllerCreateUpcomingShowBySeller({
          sellerId,
          createUpcomingShowBySellerDto: {
            title: show.title.trim(),
            coverImage,
            previewVideoURL,
            startsAt: show.date.toISOString(),
            eventId: entry?.event.id,
            eventTemplateId: entry?.template.id,
            permission: permissionFor(show.practiceMode, userType),
          },
        });
      };
      const once = <Made>(
        tried: ScheduleShowFormValue,
        send: () => Promise<Made>,
        update?: (earlier: DataWithId<UpcomingShow>) => Promise<unknown>,
      ) => {
        const sameShows = cloud
          .firestore()
          .collection<UpcomingShow>('upcomingShows')
          .where('userId', '==', sellerId)
          .where('title', '==', tried.title.trim());
        return addOnce(JSON.stringify([sellerId, tried]), sameShows, send, update);
      };
      const earlier = unconfirmed.get(show.video);
      if (earlier && JSON.stringify(earlier) !== JSON.stringify(show))
        await once(
          earlier,
          async () => {},
          async ({ id, startsAt }) =>
            startsAt.toMillis() === earlier.date.getTime() && deleteUpcomingShow(id),
        );
      unconfirmed.set(show.video, show);
      const { made } = await once(show, announce);
      unconfirmed.delete(show.video);
      return made;
    },
  );
};
