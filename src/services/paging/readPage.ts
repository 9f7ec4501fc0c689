import { firstValueFrom } from 'rxjs';
import type { DocumentSnapshot } from '@/services/cloud';
import type { LiveQuery } from './LiveQuery';

type Cursor = DocumentSnapshot<unknown> | undefined;

/** Reads one page from the server, from the top or after a document. */
export const readPage = async <Item>(query: LiveQuery<Item>, pageSize: number, after?: Cursor) => {
  const page$ = query((all) => (after ? all.startAfter(after) : all).limit(pageSize), { source: 'server' });
  const { docs, querySnapshot } = await firstValueFrom(page$);
  const last: Cursor = querySnapshot.docs.at(-1);
  return { items: docs, hasMore: querySnapshot.size >= pageSize, last };
};

/** Reads further pages until there are enough items, because the query may filter some out of each page. */
export const readFullPage = async <Item>(query: LiveQuery<Item>, pageSize: number, after: Cursor) => {
  let page = await readPage(query, pageSize, after);
  const items = [...page.items];
  while (page.hasMore && items.length < pageSize) {
    page = await readPage(query, pageSize, page.last);
    items.push(...page.items);
  }
  return { ...page, items };
};
