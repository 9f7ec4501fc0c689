/** What a partial update asks for: the fields that its mask names, each null where the request has no value. */
export const maskedFields = <Name extends string, Request extends { [Field in Name]?: unknown }>(
  request: Request & { updateMask: Name[] },
) =>
  Object.fromEntries(request.updateMask.map((name) => [name, request[name] ?? null])) as Partial<
    Omit<Request, 'updateMask'>
  >;
