/** The preferred extension first. */
const extensionsByType = new Map([
  ['image/jpeg', ['.jpg', '.jpeg']],
  ['image/png', ['.png']],
  ['image/gif', ['.gif']],
  ['image/tiff', ['.tif', '.tiff']],
  ['video/mp4', ['.mp4']],
  ['video/webm', ['.webm']],
  ['video/mpeg', ['.mpeg']],
  ['video/mov', ['.mov']],
  ['video/ogg', ['.ogv']],
]);

export const extFromMimeType = (mimeType: string) => extensionsByType.get(mimeType.toLowerCase())?.[0];

export const mimeTypeFromFileUri = (uri: string, fallback = 'application/octet-stream') => {
  const dot = uri.lastIndexOf('.');
  const extension = dot > 0 ? uri.slice(dot).toLowerCase() : '';
  return [...extensionsByType].find(([, extensions]) => extensions.includes(extension))?.[0] ?? fallback;
};
