const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/** Whether texts hold all words of a query, each whole or by its beginning. */
export const findWords = (query: string | null | undefined) => {
  const wanted = wordsOf(query ?? '');
  return (...texts: unknown[]) => {
    const words = wordsOf(texts.join(' '));
    return wanted.every((start) => words.some((word) => word.startsWith(start)));
  };
};
