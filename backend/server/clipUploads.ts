import { randomUUID } from 'node:crypto';
import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { isDisplayableProduct, MOST_PRODUCTS_OF_CLIP } from '@/domain/anyVideo/isDisplayableProduct';
import type { Fields } from '@/wire/values';
import type { SignedUploads } from './signedUploads';

const PROCESSING_TIME = 2000;

const isText = (value: unknown) => typeof value === 'string';
/** The fields of a clip that its seller can set. The service itself sets the owner, `createdAt` and the files. */
const sellersFields: Record<string, (value: unknown) => boolean> = {
  videoTitle: isText,
  videoDescription: isText,
  updatedAt: isText,
  isPrivate: (value) => typeof value === 'boolean',
  products: (value) =>
    Array.isArray(value) && value.length <= MOST_PRODUCTS_OF_CLIP && value.every(isDisplayableProduct),
};

const readSellersFields = (metaData: Fields) => {
  const given = Object.entries(sellersFields).filter(([name]) => metaData[name] != null);
  for (const [name, isValid] of given)
    if (!isValid(metaData[name])) refuse('INVALID_ARGUMENT', `The clip's ${name} is of the wrong kind.`);
  return Object.fromEntries(given.map(([name]) => [name, metaData[name]]));
};

/** Creates and edits clips. Their status goes from "uploading" to "uploaded" to "processed". */
export const createClipUploads = (documents: Documents, signedUploads: Pick<SignedUploads, 'sign'>) => {
  const metaDataOf = (id: string) => documents.get(`clips/${id}`)?.metaData as Fields | undefined;
  /** Does nothing if the clip has been deleted meanwhile. */
  const merge = (id: string, fields: Fields) => {
    const metaData = metaDataOf(id);
    if (metaData) documents.update(`clips/${id}`, { metaData: { ...metaData, ...fields } });
  };
  /** Nothing is transcoded: the uploaded file serves as the processed video. */
  const processSoon = (id: string) => {
    const process = () => {
      const path = metaDataOf(id)?.videoURL;
      if (path) merge(id, { status: 'processed', processedURL: path });
    };
    const timer: { unref?(): void } = setTimeout(process, PROCESSING_TIME);
    timer.unref?.();
  };
  // Resume the clips that were being processed when the backend last stopped.
  for (const { id } of documents.list('clips', { where: [['metaData.status', '==', 'uploaded']] }))
    processSoon(id);

  return {
    /** Returns the new clip's id, and the URL to which its file must be uploaded. */
    begin: (sellerId: string, metaData: Fields, fileName = '') => {
      if (!documents.has(`stores/${sellerId}`)) refuse('PERMISSION_DENIED', 'Only sellers can post clips.');
      const fields = readSellersFields(metaData);
      const id = randomUUID();
      const createdAt = new Date().toISOString();
      const { uploadFileUrl, cdnUrl, path } = signedUploads.sign({
        // The extension tells apps that the cover is a video.
        name: `clips/${id}${/\.(mov|webm)$/i.exec(fileName)?.[0] ?? '.mp4'}`,
        kind: 'video',
        // The seller's own grid shows the clip before it is processed, and needs a cover for that.
        onStored: () => merge(id, { videoURL: path, thumbnailURL: path }),
      });
      documents.set(`clips/${id}`, {
        sellerId,
        fileType: 'clips',
        cdnUrl,
        createdAt,
        metaData: {
          isPrivate: false,
          ...fields,
          id,
          sellerId,
          profile: profileCopy(documents, sellerId),
          createdAt,
          status: 'uploading',
          available: true,
        },
      });
      return { id, uploadFileUrl };
    },
    update: (id: string, metaData: Fields) => {
      const fields = readSellersFields(metaData);
      const hasArrived = metaData.status === 'uploaded' && metaDataOf(id)?.status === 'uploading';
      if (hasArrived && !metaDataOf(id)?.videoURL)
        refuse('FAILED_PRECONDITION', "The clip's file is missing.");
      merge(id, { ...fields, ...(hasArrived && { status: 'uploaded' }) });
      if (hasArrived) processSoon(id);
    },
  };
};
