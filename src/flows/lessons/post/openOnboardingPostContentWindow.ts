import { type Article, buildOnboardingPostHtml } from './buildOnboardingPostHtml';

/** Browsers only: opens the article in a new window. */
export const openOnboardingPostContentWindow = ({
  contentWidth,
  ...article
}: Article & { contentWidth: number }) => {
  const { innerWidth, innerHeight } = window;
  const width = Math.round(Math.max(0.75 * innerHeight, contentWidth));
  const height = Math.round(0.66 * innerHeight);
  const place = `width=${width},height=${height},left=${(innerWidth - width) / 2},top=${(innerHeight - height) / 2}`;
  const opened = window.open(
    '',
    '_blank',
    `toolbar=no,location=no,status=no,menubar=no,scrollbars=no,resizable=yes,${place}`,
  );
  if (!opened) return;
  opened.opener = null;
  opened.document.write(buildOnboardingPostHtml(article));
  opened.document.close();
};
