/** An address as logs and crash reports may keep it: queries carry passwords and signatures. */
export const withoutQuery = (url: string) => url.replace(/[?#].*/, '');
