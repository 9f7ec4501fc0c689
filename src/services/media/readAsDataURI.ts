/** Resolves to the file's content as a data URI, or to an empty string for an empty file. */
export const readAsDataURI = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result === 'data:' ? '' : String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
