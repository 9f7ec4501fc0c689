import { html2text } from './html2text';
import { isHtml } from './isHtml';

/** Strips the tags of an HTML description. Plain text keeps its line breaks and angle brackets. */
export const plainDescription = (description: string | null | undefined) => {
  const text = description ?? '';
  return isHtml(text) ? html2text(text) : text;
};
