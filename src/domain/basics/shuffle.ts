/** A new list in random order, every order as likely as any other. */
export const shuffle = <T>(list: readonly T[]): T[] => {
  const left = [...list];
  return list.flatMap(() => left.splice(Math.floor(Math.random() * left.length), 1));
};
