export type PageMetaProps = { title?: string; description?: string };

/** Only a browser has a page title and a description for search engines. */
export const PageMeta = (_: PageMetaProps) => null;
