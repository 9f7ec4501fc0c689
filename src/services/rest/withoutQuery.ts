/** Removes the query from a URL for logs and crash reports, as it may contain passwords and signatures. */
export const withoutQuery = (url: string) => url.replace(/[?#].*/, '');
