import { updateStore } from '@backend/handlers/stores/updateStore';
import type { Hub } from '@backend/hub/hub';
import { handleLater } from './handleLater';

/** Stands in for the service that converts uploads: after some seconds the unchanged video becomes the store's reel. */
export const processStoreReels = ({ documents }: Pick<Hub, 'documents'>) =>
  handleLater(
    { documents },
    {
      collection: 'videoUploads',
      status: 'processing',
      delay: 3000,
      handle: (id) => {
        const { userId, originalURL: videoURL } = documents.get(`videoUploads/${id}`) ?? {};
        const store = documents.get(`stores/${userId}`);
        if (store)
          updateStore(documents, String(userId), {
            evergreenVideo: { videoURL, previewImageURL: store.defaultCoverImage ?? undefined },
          });
        documents.update(`videoUploads/${id}`, { status: 'done' });
      },
    },
  );
