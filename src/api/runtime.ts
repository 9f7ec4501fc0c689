import type { Operation } from './operation';

export class Configuration {}

export class BaseAPI {
  constructor(protected readonly configuration: Configuration) {}
}

/** A class with the two methods of every operation in its table. */
export const resource = <Operations extends Record<string, Operation>>(operations: Operations) =>
  class extends BaseAPI {
    static readonly operations = operations;
  };
