import type { Handlers } from '@backend/rest/router';

export const pageOf = <Row>(rows: Row[], { pageNo, pageSize }: { pageNo: number; pageSize: number }) => ({
  data: { rows: rows.slice((pageNo - 1) * pageSize, pageNo * pageSize) },
  total: rows.length,
});

export const searchHandlers: Handlers = {
  searchApiControllerSearchFeaturedTags: ({ params, market: { documents } }) =>
    pageOf(
      documents.list('featuredTags').map(({ id, data }) => ({ id, ...data })),
      params,
    ),
};
