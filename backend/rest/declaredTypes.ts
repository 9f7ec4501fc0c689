import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from '@babel/parser';
import {
  type Node,
  type ObjectProperty,
  type TSInterfaceDeclaration,
  type TSType,
  type TSTypeAliasDeclaration,
  traverseFast,
} from '@babel/types';

const API = join(__dirname, '..', '..', 'src', 'api');

/** The types that `src/api` declares. They don't exist at run time, so they are parsed from the source. */
export interface DeclaredTypes {
  types: Map<string, TSInterfaceDeclaration | TSTypeAliasDeclaration>;
  /** The values of each enum (an object `as const`), by its name. */
  enumValues: Map<string, unknown[]>;
  /** By operation: the name of the parameter that is its body, and the body's type. */
  bodies: Map<string, { parameter: string; type: TSType }>;
}

export const nameOf = (node: Node) => {
  if (node.type === 'StringLiteral') return node.value;
  return node.type === 'Identifier' ? node.name : '';
};
const propertiesOf = (node: Node | null | undefined) =>
  node?.type === 'ObjectExpression' ? node.properties.filter((one) => one.type === 'ObjectProperty') : [];

/** Finds `name: post(path, { parameter: body<Type>() })`. */
const bodyOf = (operation: ObjectProperty) => {
  let found: { parameter: string; type: TSType } | undefined;
  traverseFast(operation.value, (node) => {
    if (node.type !== 'ObjectProperty' || node.value.type !== 'CallExpression') return;
    const type = node.value.typeParameters?.params[0] as TSType | undefined;
    if (type && /^(body|optionalBody)$/.test(nameOf(node.value.callee)))
      found = { parameter: nameOf(node.key), type };
  });
  return found;
};

export const readDeclaredTypes = (): DeclaredTypes => {
  const declared: DeclaredTypes = { types: new Map(), enumValues: new Map(), bodies: new Map() };
  const note = (node: Node) => {
    if (node.type === 'TSInterfaceDeclaration' || node.type === 'TSTypeAliasDeclaration')
      declared.types.set(node.id.name, node);
    if (node.type === 'VariableDeclarator' && node.init?.type === 'TSAsExpression') {
      const values = propertiesOf(node.init.expression).map(({ value }) => 'value' in value && value.value);
      declared.enumValues.set(nameOf(node.id), values);
    }
    if (node.type === 'CallExpression' && nameOf(node.callee) === 'resource')
      for (const operation of propertiesOf(node.arguments[0])) {
        const body = bodyOf(operation);
        if (body) declared.bodies.set(nameOf(operation.key), body);
      }
  };
  for (const folder of ['enums', 'models', 'resources'])
    for (const file of readdirSync(join(API, folder))) {
      const source = readFileSync(join(API, folder, file), 'utf8');
      traverseFast(parse(source, { sourceType: 'module', plugins: ['typescript'] }), note);
    }
  return declared;
};
