const localBackend = process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? '';
const localUrl = localBackend === '/' ? (globalThis.location?.origin ?? '') : localBackend;
/** The base URL of the app's own files. */
const storage = process.env.EXPO_PUBLIC_APP_FILES_URL || `${localUrl}/media`;

export const appFileUrl = (name: string) =>
  `${storage}/${encodeURIComponent(`appResources/${name}`)}?alt=media`;
