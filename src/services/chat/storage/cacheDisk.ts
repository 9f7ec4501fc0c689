import { applicationId } from 'expo-application';
import { Directory, File, Paths } from 'expo-file-system';

export const ensureCacheDirectoryExists = (uri: string) => {
  const directory = new Directory(uri);
  if (!directory.exists) directory.create({ intermediates: true });
};

/** Text files below the app's cache directory. */
export const cacheDisk = {
  uriOf: (path: string) => `${Paths.cache.uri}${applicationId}/${path}`,
  read: (uri: string): Promise<string | undefined> => new File(uri).text(),
  async write(uri: string, text: string) {
    ensureCacheDirectoryExists(uri.slice(0, uri.lastIndexOf('/') + 1));
    new File(uri).write(text);
  },
  async delete(uri: string) {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
};
