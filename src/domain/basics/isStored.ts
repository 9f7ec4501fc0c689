/** Whether a document exists: a missing one is read as an object that has only an `id`. */
export const isStored = (document: object) => Object.keys(document).some((field) => field !== 'id');
