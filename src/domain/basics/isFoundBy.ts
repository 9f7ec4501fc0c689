/** Whether a text contains what somebody searches for. Capitals don't count, nor the blank that phones add to a suggested word. */
export const isFoundBy = (search: string, text: string) =>
  text.toLowerCase().includes(search.trim().toLowerCase());
