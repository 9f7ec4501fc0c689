/** A typed or pasted code, as its field takes it. A field's `maxLength` would cut it first: a blank before the code then costs its last character. */
export const fitCode = (text: string, length: number) => text.trim().slice(0, length);
