import { randomUUID } from 'node:crypto';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { SignedUploads } from './signedUploads';

/** Uploads of plain pictures. They are stored apart from the clips, so that no list of clips contains one. */
export const createPictureUploads = (documents: Documents, signedUploads: Pick<SignedUploads, 'sign'>) => {
  const find = (ownerId: string, pictureId?: string) =>
    documents.list(`pictures/${ownerId}/uploads`).find(({ id }) => id === pictureId);
  return {
    begin: (ownerId: string) => {
      const id = randomUUID();
      const record = `pictures/${ownerId}/uploads/${id}`;
      const { uploadFileUrl, cdnUrl, path } = signedUploads.sign({
        name: `pictures/${id}`,
        kind: 'image',
        onStored: () => documents.update(record, { isStored: true }),
      });
      documents.set(record, { status: 'uploading' });
      return { uploadFileUrl, image: { cdnUrl, metaIdentifier: id, metaData: { imageURL: path } } };
    },
    /** Returns false if this user has no such picture. */
    finish: (ownerId: string, pictureId?: string) => {
      const picture = find(ownerId, pictureId);
      if (!picture) return false;
      if (!picture.data.isStored) refuse('FAILED_PRECONDITION', "The picture's file is missing.");
      documents.update(`pictures/${ownerId}/uploads/${picture.id}`, { status: 'uploaded' });
      return true;
    },
  };
};
