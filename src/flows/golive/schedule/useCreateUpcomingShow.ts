import type { ProfileUserType } from '@/domain/enums/users';
import { permissionFor } from '@/flows/golive/permissionFor';
import { useTask } from '@/services/async/useTask';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { uploadFile } from '@/services/uploads/uploadFile';
import type { ScheduleShowFormValue } from './ScheduleParamList';

/** Uploads both files and announces the show. The progress is that of the video alone. */
export const useCreateUpcomingShow = () => {
  const { upcomingShowService } = useServiceFactory();
  return useTask(
    async (
      { video, cover, title, date, practiceMode, event: [entry] }: ScheduleShowFormValue,
      userType: ProfileUserType | undefined,
      onProgressChanged: (part: number) => void,
    ) => {
      const sellerId = requireUserId();
      const [previewVideoURL, coverImage] = await Promise.all([
        uploadFile({ uri: video, type: 'video', onProgressChanged }),
        uploadFile({ uri: cover, type: 'photo' }),
      ]);
      return upcomingShowService.upcomingShowApiControllerCreateUpcomingShowBySeller({
        sellerId,
        createUpcomingShowBySellerDto: {
          title,
          coverImage,
          previewVideoURL,
          startsAt: date.toISOString(),
          eventId: entry?.event.id,
          eventTemplateId: entry?.template.id,
          permission: permissionFor(practiceMode, userType),
        },
      });
    },
  );
};
