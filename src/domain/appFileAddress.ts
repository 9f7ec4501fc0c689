const localBackend = process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? '';
const localAddress = localBackend === '/' ? (globalThis.location?.origin ?? '') : localBackend;
/** Where the app's own files are downloaded, up to the name. */
const storage = process.env.EXPO_PUBLIC_APP_FILES_URL || `${localAddress}/media`;

export const appFileAddress = (name: string) =>
  `${storage}/${encodeURIComponent(`appResources/${name}`)}?alt=media`;
