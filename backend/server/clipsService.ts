import type { Market } from '@backend/market';
import { readRecord } from '@backend/rest/parameters';
import { refuse } from '@backend/rest/refusal';
import { type Document, readField } from '@/wire/documents';
import { isMap } from '@/wire/values';
import { createClipUploads } from './clipUploads';
import { createPictureUploads } from './pictureUploads';
import type { SignedUploads } from './signedUploads';

interface ClipRequest {
  /** The seller's user id. */
  id?: string;
  metaIdentifier?: string;
  pageSize?: number;
  lastEvaluatedKey?: string | null;
  fileName?: string;
  fileMeta?: { fileCategory?: string };
  metaData?: unknown;
}

const DEFAULT_PAGE = 20;

const itemOf = ({ id, data: { sellerId, ...item } }: Document) => ({ ...item, metaIdentifier: id });

const pageOf = (clips: Document[], { pageSize = DEFAULT_PAGE, lastEvaluatedKey }: ClipRequest) => {
  const from = lastEvaluatedKey ? clips.findIndex(({ id }) => id === lastEvaluatedKey) + 1 : 0;
  const page = clips.slice(from, from + pageSize);
  const isLast = from + pageSize >= clips.length;
  return {
    items: page.map(itemOf),
    count: clips.length,
    ...(!isLast && { lastEvaluatedKey: page.at(-1)?.id }),
  };
};

/** A clip's document exists before its file is uploaded, which may never happen. */
const hasFile = ({ data }: Document) => Boolean(readField(data, 'metaData.videoURL'));
const isPublished = ({ data }: Document) =>
  readField(data, 'metaData.status') === 'processed' && readField(data, 'metaData.isPrivate') !== true;

const metaDataOf = ({ metaData }: ClipRequest) =>
  isMap(metaData) ? metaData : refuse('INVALID_ARGUMENT', 'metaData is missing.');

/** For tests without a server, where files have no URL to be uploaded to. */
const takesNoFiles = { sign: () => refuse('UNAVAILABLE', 'Files cannot be uploaded here.') };

/**
 * Stands in for the media service that stores sellers' clips. Changes need the caller's ID token, without "Bearer",
 * and so does a seller who lists their private and unfinished clips. A private clip still opens by its own link.
 */
export const createClipsService = (
  { documents, accounts }: Pick<Market, 'documents' | 'accounts'>,
  signedUploads: Pick<SignedUploads, 'sign'> = takesNoFiles,
) => {
  const clipUploads = createClipUploads(documents, signedUploads);
  const pictureUploads = createPictureUploads(documents, signedUploads);
  const clips = (seller?: string) =>
    documents.list('clips', {
      where: seller === undefined ? [['fileType', '==', 'clips']] : [['sellerId', '==', seller]],
      order: [['createdAt', 'desc']],
    });
  const find = ({ id, metaIdentifier }: ClipRequest) =>
    clips(id ?? '').find((clip) => clip.id === metaIdentifier);
  const requireCaller = (request: Request) =>
    accounts.verify(request.headers.get('authorization') ?? '') ??
    refuse('UNAUTHENTICATED', 'Please sign in first.');
  const requireOwnClip = (asked: ClipRequest, request: Request) => {
    if (requireCaller(request).uid !== asked.id) refuse('PERMISSION_DENIED', 'This is not your clip.');
    return find(asked) ?? refuse('NOT_FOUND', 'This clip does not exist.');
  };

  const answers: Record<string, (asked: ClipRequest, request: Request) => Response> = {
    '/clips/listMediabyID': (asked, request) => {
      const isOwn = Boolean(request.headers.get('authorization')) && requireCaller(request).uid === asked.id;
      const all = clips(asked.id ?? '');
      return Response.json(pageOf(all.filter(isOwn ? hasFile : isPublished), asked));
    },
    '/clips/listMediabyType': (asked) => Response.json(pageOf(clips().filter(isPublished), asked)),
    '/clips/mediabyID': (asked) => {
      const clip = find(asked);
      return clip ? Response.json(itemOf(clip)) : new Response('');
    },
    '/clips/upload': (asked, request) => {
      const { uid } = requireCaller(request);
      if (asked.fileMeta?.fileCategory === 'generic') return Response.json(pictureUploads.begin(uid));
      if (asked.fileMeta?.fileCategory !== 'clips')
        refuse('INVALID_ARGUMENT', 'This file category is unknown.');
      const { id, uploadFileUrl } = clipUploads.begin(uid, metaDataOf(asked), asked.fileName);
      return Response.json({
        uploadFileUrl,
        clip: itemOf(requireOwnClip({ id: uid, metaIdentifier: id }, request)),
      });
    },
    '/clips/updateMedia': (asked, request) => {
      const isPicture = pictureUploads.finish(requireCaller(request).uid, asked.metaIdentifier);
      if (!isPicture) clipUploads.update(requireOwnClip(asked, request).id, metaDataOf(asked));
      return Response.json({});
    },
    '/clips/deleteMedia': (asked, request) => {
      documents.delete(`clips/${requireOwnClip(asked, request).id}`);
      return Response.json({});
    },
  };
  return async (request: Request) => {
    const answer = answers[new URL(request.url).pathname];
    if (!answer || request.method !== 'POST')
      return refuse('NOT_FOUND', 'The clips service has no such call.');
    return answer(await readRecord(request), request);
  };
};
