import { html2text } from './html2text';
import { isHtml } from './isHtml';

/** Only HTML is flattened: a plain text keeps its lines and its signs. */
export const plainDescription = (description = '') =>
  isHtml(description) ? html2text(description) : description;
