/** Whether a text contains the search text. Ignores case, and the space that phones add after a suggested word. */
export const isFoundBy = (search: string, text: string) =>
  text.toLowerCase().includes(search.trim().toLowerCase());
