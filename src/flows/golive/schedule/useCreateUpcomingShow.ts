import type { ProfileUserType } from '@/domain/enums/users';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { permissionFor } from '@/flows/golive/permissionFor';
import { useTask } from '@/services/async/useTask';
import { cloud } from '@/services/cloud';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { addOnce } from '@/services/rest/addOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { uploadFile } from '@/services/uploads/uploadFile';
import { requireTimeToCome } from './requireTimeToCome';
import type { ScheduleShowFormValue } from './ScheduleParamList';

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
      const title = show.title.trim();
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
            title,
            coverImage,
            previewVideoURL,
            startsAt: show.date.toISOString(),
            eventId: entry?.event.id,
            eventTemplateId: entry?.template.id,
            permission: permissionFor(show.practiceMode, userType),
          },
        });
      };
      const sameShows = cloud
        .firestore()
        .collection<UpcomingShow>('upcomingShows')
        .where('userId', '==', sellerId)
        .where('title', '==', title);
      const { made } = await addOnce(JSON.stringify([sellerId, show]), sameShows, announce);
      return made;
    },
  );
};
