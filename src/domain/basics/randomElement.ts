export const randomElement = <T>(list: readonly T[]): T | undefined =>
  list[Math.floor(Math.random() * list.length)];
