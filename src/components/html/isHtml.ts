export const isHtml = (text: string) => /<\/?[a-z].*>/is.test(text);
