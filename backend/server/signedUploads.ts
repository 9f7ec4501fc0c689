import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { refuse } from '@backend/rest/refusal';
import type { Uploads } from './uploads';

export const SIGNED_UPLOADS = '/signed-uploads/';

interface AwaitedFile {
  /** The path below "/files/" at which the file will be served. */
  name: string;
  kind: 'video' | 'image';
  onStored?: () => void;
}

/** Creates URLs to which one file each can be uploaded by PUT. No sign-in is needed: nobody can guess such a URL. */
export const createSignedUploads = (address: string, uploads: Uploads) => {
  const awaited = new Map<string, AwaitedFile>();
  return {
    /** `cdnUrl` and `path` together are the URL at which the file will be served. */
    sign: (file: AwaitedFile) => {
      const place = SIGNED_UPLOADS + randomUUID();
      awaited.set(place, file);
      return { uploadFileUrl: address + place, cdnUrl: address, path: `/files/${file.name}` };
    },
    receive: async (place: string, upload: IncomingMessage) => {
      const file = awaited.get(place) ?? refuse('PERMISSION_DENIED', 'This address takes no file.');
      if (!upload.headers['content-type']?.startsWith(`${file.kind}/`))
        refuse('INVALID_ARGUMENT', `This address takes a file of the kind "${file.kind}".`);
      awaited.delete(place);
      await uploads.store(file.name, upload);
      file.onStored?.();
      return new Response(null);
    },
  };
};
export type SignedUploads = ReturnType<typeof createSignedUploads>;
