/** Whether a document exists: one that does not is a record with its id alone. */
export const isStored = (document: object) => Object.keys(document).some((field) => field !== 'id');
