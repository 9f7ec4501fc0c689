/** Whether an id from outside is safe in a path, because it can't change which document the path names. */
export const isId = (id: string) => id !== '' && id !== '.' && id !== '..' && !id.includes('/');

/** Replaces an invalid id by one that no document has. */
export const toId = (id: string) => (isId(id) ? id : `~${id.replaceAll('/', '%2F')}`);

const segmentsOf = (path: string) => path.split('/');

/** Whether a path names a document: "collection/id", or deeper. */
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
