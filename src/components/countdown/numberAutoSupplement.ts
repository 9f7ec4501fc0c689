export const numberAutoSupplement = (value: number | string, width = 2, fill = '0'): string =>
  String(value).padStart(width, fill);
