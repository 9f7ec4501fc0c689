type Tagged = { type: string };

export type HandlersByType<Value extends Tagged, Result> = {
  [Type in Value['type']]?: (value: Extract<Value, { type: Type }>) => Result;
};

/** Calls the handler that bears the value's `type`; without one there is no result. */
export const selectByType = <Value extends Tagged, Result>(
  value: Value,
  handlers: HandlersByType<Value, Result>,
): Result | undefined => {
  const handler = handlers[value.type as Value['type']] as ((value: Value) => Result) | undefined;
  return handler?.(value);
};
