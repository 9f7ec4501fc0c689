/** A line "!color[red] Late" is the red word "Late". */
export const coloredLine = (line: string) => {
  const [, color, text = line] = /^!color\[(.+?)\]\s(.+)$/s.exec(line) ?? [];
  return { color, text };
};
