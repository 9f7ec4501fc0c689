import { isHtml } from '@/components/html/isHtml';

/** In UTF-16 units, markup included. */
const CUT = 160;

/** Without the empty lines that editors leave behind. */
export const cleanDescription = (description: string | undefined) =>
  (description ?? '')
    .replace(/\n{2,}/g, '\n')
    .replace('<p>&nbsp;</p>', '')
    .trim();

/** The cut must not fall into a character, a tag or an entity: half of one would show as rubbish. */
const withoutBrokenEnd = (text: string, isMarkup: boolean) => {
  const whole = text.replace(/[\uD800-\uDBFF]$/, '');
  return isMarkup ? whole.replace(/<[^>]*$|&#?\w*$/, '') : whole;
};

export const shownDescription = (whole: string, isExpanded: boolean) => {
  const isMarkup = isHtml(whole);
  const isLong = whole.length > CUT;
  const text = isLong && !isExpanded ? `${withoutBrokenEnd(whole.slice(0, CUT), isMarkup)}...` : whole;
  return { text, isHtml: isMarkup, isLong };
};
