/** Returns the fields that a partial update changes: those in its mask, with null for missing values. */
export const maskedFields = <Name extends string, Request extends { [Field in Name]?: unknown }>(
  request: Request & { updateMask: Name[] },
) =>
  Object.fromEntries(request.updateMask.map((name) => [name, request[name] ?? null])) as Partial<
    Omit<Request, 'updateMask'>
  >;
