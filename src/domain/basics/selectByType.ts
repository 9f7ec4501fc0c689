type Tagged = { type: string };

export type HandlersByType<Value extends Tagged, Result> = {
  [Type in Value['type']]?: (value: Extract<Value, { type: Type }>) => Result;
};

/** Calls the handler for the value's `type`, or returns undefined if there is none. */
export const selectByType = <Value extends Tagged, Result>(
  value: Value,
  handlers: HandlersByType<Value, Result>,
): Result | undefined => {
  const handler = handlers[value.type as Value['type']] as ((value: Value) => Result) | undefined;
  return handler?.(value);
};
