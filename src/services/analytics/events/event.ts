/** The value of an event's property. Properties can't be left out: pass `undefined` for an unknown value. */
export type Value = string | number | boolean | null | undefined;

type Given<Properties> = object extends Properties ? [properties?: Properties] : [properties: Properties];

/** An event without properties. */
export const plain = () => undefined;

/** An event with the properties `Names`. `Fixed` has further ones, such as those that allow only certain values. */
export const of =
  <Names extends string, Fixed extends object = object>() =>
  (...[properties]: Given<Record<Names, Value> & Fixed>): object | undefined =>
    properties;

/** Like `of`, but the caller can add further properties, such as the campaign's parameters. */
export const ofWithMore =
  <Names extends string>() =>
  (properties: Record<Names, Value>, more?: object): object => ({ ...properties, ...more });
