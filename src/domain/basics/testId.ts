/** The value of a control's test id, by which automated tests find it. */
export const testId = (name: string) => name;
