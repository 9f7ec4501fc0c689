export const promptForText = (title: string, text: string, onConfirm: (text: string) => void) => {
  const answer = window.prompt(`${title}:`, text);
  if (answer !== null) onConfirm(answer);
};
