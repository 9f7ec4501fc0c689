import { allOperations, type OperationName } from '@/api/allOperations';
import type { Operation } from '@/api/operation';

export interface Route {
  name: OperationName;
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

const routes = (Object.entries(allOperations) as [OperationName, Operation][])
  .map(([name, operation]) => ({
    name,
    operation,
    pattern: patternOf(operation.path),
    rank: rankOf(operation.path),
  }))
  .sort((a, b) => (a.rank < b.rank ? -1 : 1));

/** The operation that a request asks for. */
export const findRoute = (method: string, path: string): Route | undefined => {
  for (const { name, operation, pattern } of routes) {
    const match = operation.method === method && pattern.exec(path);
    if (match) return { name, operation, encoded: { ...match.groups } };
  }
};
