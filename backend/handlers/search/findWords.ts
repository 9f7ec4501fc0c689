const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/** Returns a function that checks whether texts contain all words of a query, or words that begin with them. */
export const findWords = (query: string | null | undefined) => {
  const wanted = wordsOf(query ?? '');
  return (...texts: unknown[]) => {
    const words = wordsOf(texts.join(' '));
    return wanted.every((start) => words.some((word) => word.startsWith(start)));
  };
};
