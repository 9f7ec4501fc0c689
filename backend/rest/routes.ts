import { allOperations, type OperationName } from '@/api/allOperations';
import type { Operation } from '@/api/operation';

export interface Route<Name = string> {
  name: Name;
  operation: Operation;
  /** The value of each placeholder in the path, still percent-encoded. */
  encoded: Record<string, string>;
}

const PLACEHOLDER = /\\\{(\w+)\\\}/g;
const escapeForRegExp = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

// Callers encode ":" and "/" in values, so "/shows/{id}" doesn't match "/shows/1:start".
const patternOf = (template: string) =>
  new RegExp(`^${escapeForRegExp(template).replace(PLACEHOLDER, '(?<$1>[^/:]+)')}$`);

/** A sort key for routes: "{" comes after every letter, so that a fixed word is tried before a placeholder. */
const rankOf = (template: string) => template.replace(/\{\w+\}/g, '{}');

/** Returns a function that finds the operation for a request's method and path. */
export const routeFinder = <Name extends string>(operations: Record<Name, Operation>) => {
  const routes = (Object.entries(operations) as [Name, Operation][])
    .map(([name, operation]) => ({
      name,
      operation,
      pattern: patternOf(operation.path),
      rank: rankOf(operation.path),
    }))
    .sort((a, b) => (a.rank < b.rank ? -1 : 1));
  return (method: string, path: string): Route<Name> | undefined => {
    for (const { name, operation, pattern } of routes) {
      const match = operation.method === method && pattern.exec(path);
      if (match) return { name, operation, encoded: { ...match.groups } };
    }
  };
};

export const findRoute = routeFinder<OperationName>(allOperations);
