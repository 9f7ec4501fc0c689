/** What a property may hold. A caller that doesn't know a value says so with `undefined`. */
export type Value = string | number | boolean | null | undefined;

type Given<Properties> = object extends Properties ? [properties?: Properties] : [properties: Properties];

/** An event without properties. */
export const plain = () => undefined;

/** An event with properties of these names; `Fixed` types those of which only certain values are sent. */
export const of =
  <Names extends string, Fixed extends object = object>() =>
  (...[properties]: Given<Record<Names, Value> & Fixed>): object | undefined =>
    properties;

/** An event whose caller adds a record of its own, as the campaign's parameters. */
export const ofWithMore =
  <Names extends string>() =>
  (properties: Record<Names, Value>, more?: object): object => ({ ...properties, ...more });
