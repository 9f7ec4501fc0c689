/** The text that a SharePlay invitation carries, from which invited devices learn which session to join. */
export const SharePlayExtraInfo = {
  write: (sessionId: string) => JSON.stringify({ type: 'show', join: sessionId }),
  read: (text: string): { type: unknown; join: string } => {
    const { type, join } = JSON.parse(text) ?? {};
    if (typeof join !== 'string' || !/^[^/]+$/.test(join))
      throw new Error('This invitation names no session.');
    return { type, join };
  },
};
