export const clearPhoneFormat = (text: string) => text.replace(/[()\- ]/g, '');
