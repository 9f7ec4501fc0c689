import { allOperations, type OperationName } from '@/api/allOperations';
import type { Operation } from '@/api/operation';

export interface Route<Name = string> {
  name: Name;
  operation: Operation;
  /** What stands in place of each placeholder, still percent-encoded. */
  encoded: Record<string, string>;
}

const PLACEHOLDER = /\\\{(\w+)\\\}/g;
const escapeForRegExp = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

// A value never holds a bare ":" or "/", as callers encode them: "/shows/{id}" is not "/shows/{id}:start".
const patternOf = (template: string) =>
  new RegExp(`^${escapeForRegExp(template).replace(PLACEHOLDER, '(?<$1>[^/:]+)')}$`);

/** "{" comes after every letter, so that a fixed word is tried before a placeholder in the same place. */
const rankOf = (template: string) => template.replace(/\{\w+\}/g, '{}');

/** Gives the function that finds which operation of a table a request asks for. */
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
