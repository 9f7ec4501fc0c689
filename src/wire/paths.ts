/** An id from outside that can't change which document a path names. */
export const isId = (id: string) => id !== '' && id !== '.' && id !== '..' && !id.includes('/');

/** What can't be an id names a document that does not exist. */
export const toId = (id: string) => (isId(id) ? id : `~${id.replaceAll('/', '%2F')}`);

const segmentsOf = (path: string) => path.split('/');

/** "collection/id", or deeper. */
export const isDocumentPath = (path: string) => {
  const segments = segmentsOf(path);
  return segments.length % 2 === 0 && segments.every(isId);
};
export const isCollectionPath = (path: string) => {
  const segments = segmentsOf(path);
  return segments.length % 2 === 1 && segments.every(isId);
};

export const parentOf = (path: string) => path.slice(0, path.lastIndexOf('/'));
export const idOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
export const newId = (length = 20) =>
  Array.from({ length }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');
