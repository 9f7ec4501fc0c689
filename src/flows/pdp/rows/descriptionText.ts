import { isHtml } from '@/components/html/isHtml';

/** The maximum length of a shortened description, in UTF-16 units including markup. */
const CUT = 160;

/** Removes the empty lines that text editors leave behind. */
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

/** Cuts after the last word or picture: dots after a closing tag would end up in a paragraph or table of their own. */
const upToLastWord = (text: string, isMarkup: boolean) =>
  text.replace(isMarkup ? /(?:<(?!img\b)[^>]*>|[\s.,])+$/i : /[\s.,]+$/, '');

export const shownDescription = (whole: string, isExpanded: boolean) => {
  const isMarkup = isHtml(whole);
  const isLong = whole.length > CUT;
  const beginning = () => upToLastWord(withoutBrokenEnd(whole.slice(0, CUT), isMarkup), isMarkup);
  return { text: isLong && !isExpanded ? `${beginning()}...` : whole, isHtml: isMarkup, isLong };
};
