interface Download {
  url: string;
  /** The file's name in the app's cache. An older file with that name is replaced. */
  name: string;
}

/** Downloads files and offers them in the phone's share sheet. Resolves when the sheet is closed, even if unused. */
export const shareDownloads = async (downloads: Download[], type: string) => {
  const { File, Paths } = await import('expo-file-system');
  const urls: string[] = [];
  for (const { url, name } of downloads)
    urls.push((await File.downloadFileAsync(url, new File(Paths.cache, name), { idempotent: true })).uri);
  const { default: Share } = await import('react-native-share');
  await Share.open({ urls, type, failOnCancel: false, useInternalStorage: true });
};
