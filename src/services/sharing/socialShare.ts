import { Linking, Platform } from 'react-native';
import { appEnvironment } from '@/services/environment';
import { showAlert } from '@/services/errors/showAlert';
import { openWhenKnown } from '@/services/linking/openWhenKnown';
import { appSharing, type SocialApp } from './appSharing';
import { copyText } from './copyText';
import { openComposer } from './openComposer';
import type { ShareResult } from './ShareResult';
import { share } from './share';
import { videoOnDevice } from './videoOnDevice';

interface Post {
  url: string;
  title: string;
}
type VideoPost = Post & { videoUri: string };
type ImagePost = Post & { imageDataUri: string };

const apps = {
  Instagram: { scheme: 'instagram', package: 'com.instagram.android' },
  Facebook: { scheme: 'fb', package: 'com.facebook.katana' },
};
type AppName = keyof typeof apps;

/** Returns the interface that posts to the app, or undefined if the app isn't installed. */
const sharingWith = async (app: AppName) => {
  if (!appSharing) return undefined;
  const isInstalled =
    Platform.OS === 'ios'
      ? await Linking.canOpenURL(`${apps[app].scheme}://`)
      : await appSharing.isPackageInstalled(apps[app].package);
  return isInstalled ? appSharing : undefined;
};

/** A picture or video can't contain the link, so the user pastes it into the post. */
const copyLinkFor = async (app: AppName, link: string) => {
  await copyText(link);
  await showAlert(`Copy link to ${app}`, 'The sharable link has been added to your clipboard.');
};

/** On iOS the video is passed on through the clipboard, which would overwrite the link. */
const copyLinkForVideo = async (app: AppName, link: string) => {
  if (Platform.OS !== 'ios') await copyLinkFor(app, link);
};

const openSheetInstead = ({ url, title }: Post) => share({ url, title, failOnCancel: false });

/** Android apps only accept videos that are stored on the device. */
const prepareVideo = async (uri: string) => (Platform.OS === 'android' ? videoOnDevice(uri) : uri);

const shareImageTo =
  (name: AppName, app: SocialApp) =>
  async ({ imageDataUri, ...post }: ImagePost): Promise<ShareResult> => {
    const sharing = await sharingWith(name);
    if (!sharing) return openSheetInstead(post);
    await copyLinkFor(name, post.url);
    return sharing.post(app, { url: imageDataUri, type: 'image/*' });
  };
export const shareImageToInstagram = shareImageTo('Instagram', 'instagram');
const postImageToFacebook = shareImageTo('Facebook', 'facebook');
/** iOS no longer has the dialog that posted pictures to Facebook. */
export const shareImageToFacebook = (post: ImagePost) =>
  Platform.OS === 'ios' ? openSheetInstead(post) : postImageToFacebook(post);

const storyOf = async ({ url, videoUri }: VideoPost) => ({
  backgroundVideo: await prepareVideo(videoUri),
  attributionURL: url,
  appId: appEnvironment.facebookAppId,
});

export const shareVideoToInstagram = async (post: VideoPost): Promise<ShareResult> => {
  const sharing = await sharingWith('Instagram');
  if (!sharing) return openSheetInstead(post);
  await copyLinkForVideo('Instagram', post.url);
  return Platform.OS === 'ios'
    ? sharing.post('instagramStories', await storyOf(post))
    : sharing.post('instagram', { url: await prepareVideo(post.videoUri), type: 'video/*' });
};

export const shareVideoToFacebook = async (post: VideoPost): Promise<ShareResult> => {
  const sharing = await sharingWith('Facebook');
  if (!sharing) return openSheetInstead(post);
  await copyLinkForVideo('Facebook', post.url);
  return sharing.post('facebookStories', await storyOf(post));
};

/** Call this directly in the press handler, or Safari blocks the new window. */
export const shareUrlToTwitter = async (link: Promise<string>, title: string): Promise<ShareResult> => {
  const composer = async () =>
    `https://twitter.com/intent/tweet?text=${encodeURIComponent(title)}&url=${encodeURIComponent(await link)}`;
  await openWhenKnown(composer());
  return { success: true };
};

export const shareTextToSMS = async (text: string): Promise<ShareResult> => {
  const query = Platform.OS === 'ios' ? '?&' : '?';
  await openComposer(`sms:${query}body=${encodeURIComponent(text)}`);
  return { success: true };
};

export const shareToEmail = async ({
  title,
  content,
}: {
  title: string;
  content: string;
}): Promise<ShareResult> => {
  await openComposer(`mailto:?subject=${encodeURIComponent(title)}&body=${encodeURIComponent(content)}`);
  return { success: true };
};

/** Resolves once the user has dismissed the notice. */
export const shareTextToClipboard = async (text: string | Promise<string>): Promise<ShareResult> => {
  await copyText(text);
  await showAlert('Copied');
  return { success: true };
};
