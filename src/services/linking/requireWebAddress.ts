/** Addresses come from other people too: one that runs code or opens another app is refused. */
export const requireWebAddress = (url: string, base?: string): string => {
  const address = URL.canParse(url, base) ? new URL(url, base) : undefined;
  if (!address || !/^https?:$/.test(address.protocol))
    throw new Error('This link does not lead to a web page.');
  return address.href;
};
