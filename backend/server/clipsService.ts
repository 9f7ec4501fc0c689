import type { Market } from '@backend/market';
import { readRecord } from '@backend/rest/parameters';
import { refuse } from '@backend/rest/refusal';
import type { Document } from '@/wire/documents';

interface ClipRequest {
  /** The seller's user id. */
  id?: string;
  metaIdentifier?: string;
  pageSize?: number;
  lastEvaluatedKey?: string | null;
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

/** Stands for the media service that keeps sellers' clips. It wants the bare ID token of whoever changes something. */
export const createClipsService = ({ documents, accounts }: Pick<Market, 'documents' | 'accounts'>) => {
  const clips = (seller?: string) =>
    documents.list('clips', {
      where: seller === undefined ? [] : [['sellerId', '==', seller]],
      order: [['createdAt', 'desc']],
    });
  const find = ({ id, metaIdentifier }: ClipRequest) =>
    clips(id ?? '').find((clip) => clip.id === metaIdentifier);

  const answers: Record<string, (asked: ClipRequest, request: Request) => Response> = {
    '/clips/listMediabyID': (asked) => Response.json(pageOf(clips(asked.id ?? ''), asked)),
    '/clips/listMediabyType': (asked) => Response.json(pageOf(clips(), asked)),
    '/clips/mediabyID': (asked) => {
      const clip = find(asked);
      return clip ? Response.json(itemOf(clip)) : new Response('');
    },
    '/clips/deleteMedia': (asked, request) => {
      const me = accounts.verify(request.headers.get('authorization') ?? '');
      if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
      if (me.uid !== asked.id) return refuse('PERMISSION_DENIED', 'This is not your clip.');
      const clip = find(asked) ?? refuse('NOT_FOUND', 'This clip does not exist.');
      documents.delete(`clips/${clip.id}`);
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
