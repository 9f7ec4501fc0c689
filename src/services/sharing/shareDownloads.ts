interface Download {
  url: string;
  /** Of the file in the app's cache; an older one of that name is replaced. */
  name: string;
}

/** Offers files from the web in the phone's share sheet. Fulfils when the sheet has closed, also unused. */
export const shareDownloads = async (downloads: Download[], type: string) => {
  const { File, Paths } = await import('expo-file-system');
  const urls: string[] = [];
  for (const { url, name } of downloads)
    urls.push((await File.downloadFileAsync(url, new File(Paths.cache, name), { idempotent: true })).uri);
  const { default: Share } = await import('react-native-share');
  await Share.open({ urls, type, failOnCancel: false, useInternalStorage: true });
};
