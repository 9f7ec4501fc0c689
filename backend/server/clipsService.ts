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
 * Stands in for the media service that stores sellers' clips. Sellers send their ID token, without "Bearer", to change
 * clips and to list their private and unfinished ones. A private clip still opens by its own link.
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
  const requireOwnClip = (params: ClipRequest, request: Request) => {
    if (requireCaller(request).uid !== params.id) refuse('PERMISSION_DENIED', 'This is not your clip.');
    return find(params) ?? refuse('NOT_FOUND', 'This clip does not exist.');
  };

  const handlers: Record<string, (params: ClipRequest, request: Request) => Response> = {
    '/clips/listMediabyID': (params, request) => {
      const isOwn = Boolean(request.headers.get('authorization')) && requireCaller(request).uid === params.id;
      const all = clips(params.id ?? '');
      return Response.json(pageOf(all.filter(isOwn ? hasFile : isPublished), params));
    },
    '/clips/listMediabyType': (params) => Response.json(pageOf(clips().filter(isPublished), params)),
    '/clips/mediabyID': (params) => {
      const clip = find(params);
      return clip ? Response.json(itemOf(clip)) : new Response('');
    },
    '/clips/upload': (params, request) => {
      const { uid } = requireCaller(request);
      if (params.fileMeta?.fileCategory === 'generic') return Response.json(pictureUploads.begin(uid));
      if (params.fileMeta?.fileCategory !== 'clips')
        refuse('INVALID_ARGUMENT', 'This file category is unknown.');
      const { id, uploadFileUrl } = clipUploads.begin(uid, metaDataOf(params), params.fileName);
      return Response.json({
        uploadFileUrl,
        clip: itemOf(requireOwnClip({ id: uid, metaIdentifier: id }, request)),
      });
    },
    '/clips/updateMedia': (params, request) => {
      const isPicture = pictureUploads.finish(requireCaller(request).uid, params.metaIdentifier);
      if (!isPicture) clipUploads.update(requireOwnClip(params, request).id, metaDataOf(params));
      return Response.json({});
    },
    '/clips/deleteMedia': (params, request) => {
      documents.delete(`clips/${requireOwnClip(params, request).id}`);
      return Response.json({});
    },
  };
  return async (request: Request) => {
    const handler = handlers[new URL(request.url).pathname];
    if (!handler || request.method !== 'POST')
      return refuse('NOT_FOUND', 'The clips service has no such call.');
    return handler(await readRecord(request), request);
  };
};
