/** Parses a line such as "!color[red] Late" into its colour and its text. */
export const coloredLine = (line: string) => {
  const [, color, text = line] = /^!color\[(.+?)\]\s(.+)$/s.exec(line) ?? [];
  return { color, text };
};
