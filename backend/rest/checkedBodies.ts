import type { Node, TSTypeElement } from '@babel/types';
import { allOperations, type OperationName } from '@/api/allOperations';
import { isId } from '@/wire/paths';
import { isMap } from '@/wire/values';
import { type DeclaredTypes, nameOf, readDeclaredTypes } from './declaredTypes';
import { badRequest, refuse } from './refusal';
import type { Call, Handlers } from './router';

/** The names and list positions that lead to a value of the body. */
type Field = (string | number)[];
interface Place {
  field: Field;
  /** Under `Omit`, `Pick` and `Partial` any field may be missing. */
  isPartial?: boolean;
  /** What the type parameters of the enclosing declaration stand for. */
  typeArguments?: Record<string, Node | undefined>;
}

// Read only when needed: it takes half a second, which would delay the start.
let known: DeclaredTypes | undefined;
const declared = () => (known ??= readDeclaredTypes());

/** Ids become parts of document paths, and must not lead to another document. */
const isSafeText = (text: string, field: Field) => {
  const name = field.findLast((step) => typeof step === 'string') ?? '';
  return !/^id$|Ids?$/.test(name) || text === '' || isId(text);
};

const inner = ({ field, typeArguments }: Place, step: string | number): Place => ({
  field: [...field, step],
  typeArguments,
});

const wrongInMembers = (value: unknown, members: TSTypeElement[], place: Place): Field[] => {
  if (!isMap(value)) return [place.field];
  return members.flatMap((member) => {
    if (member.type !== 'TSPropertySignature') return [];
    const name = nameOf(member.key);
    if (value[name] === undefined && (member.optional || place.isPartial)) return [];
    return wrongIn(value[name], member.typeAnnotation?.typeAnnotation, inner(place, name));
  });
};

const wrongInNamed = (value: unknown, name: string, given: Node[], place: Place): Field[] => {
  const { field, typeArguments = {} } = place;
  const [first, second] = given;
  if (Object.hasOwn(typeArguments, name)) return wrongIn(value, typeArguments[name], { field });
  if (['Omit', 'Pick', 'Partial'].includes(name)) return wrongIn(value, first, { ...place, isPartial: true });
  if (name === 'Record') {
    if (!isMap(value)) return [field];
    return Object.entries(value).flatMap(([key, one]) => wrongIn(one, second, inner(place, key)));
  }
  if (name === 'WordOf' && first?.type === 'TSTypeQuery')
    return declared().enumValues.get(nameOf(first.exprName))?.includes(value) === false ? [field] : [];
  const declaration = declared().types.get(name);
  const parameters = declaration?.typeParameters?.params ?? [];
  const bound = Object.fromEntries(parameters.map((parameter, i) => [parameter.name, given[i]]));
  return wrongIn(value, declaration, { ...place, typeArguments: bound });
};

/** Returns the fields of `value` that don't match their type. Kinds of types not listed here accept anything. */
const wrongIn = (value: unknown, type: Node | undefined, place: Place): Field[] => {
  const unless = (fits: boolean) => (fits ? [] : [place.field]);
  switch (type?.type) {
    case 'TSStringKeyword':
      return unless(typeof value === 'string' && isSafeText(value, place.field));
    case 'TSNumberKeyword':
      return unless(Number.isFinite(value));
    case 'TSBooleanKeyword':
      return unless(typeof value === 'boolean');
    case 'TSNullKeyword':
      return unless(value === null);
    case 'TSUndefinedKeyword':
      return unless(value === undefined);
    case 'TSNeverKeyword':
      return [place.field];
    case 'TSLiteralType':
      return unless(!('value' in type.literal) || value === type.literal.value);
    case 'TSArrayType':
      if (!Array.isArray(value)) return [place.field];
      return value.flatMap((item, i) => wrongIn(item, type.elementType, inner(place, i)));
    case 'TSUnionType': {
      // Report the variant with the fewest errors: most likely the sender meant that one.
      const tries = type.types.map((one) => wrongIn(value, one, place));
      return tries.reduce((best, wrong) => (wrong.length < best.length ? wrong : best));
    }
    case 'TSIntersectionType':
      return type.types.flatMap((one) => wrongIn(value, one, place));
    case 'TSTypeLiteral':
      return wrongInMembers(value, type.members, place);
    case 'TSInterfaceDeclaration':
      return [
        ...(type.extends ?? []).flatMap((base) => wrongIn(value, base, place)),
        ...wrongInMembers(value, type.body.body, place),
      ];
    case 'TSTypeAliasDeclaration':
    case 'TSParenthesizedType':
      return wrongIn(value, type.typeAnnotation, place);
    case 'TSTypeOperator':
      return type.operator === 'readonly' ? wrongIn(value, type.typeAnnotation, place) : [];
    case 'TSTypeReference':
      return wrongInNamed(value, nameOf(type.typeName), type.typeParameters?.params ?? [], place);
    case 'TSExpressionWithTypeArguments':
      return wrongInNamed(value, nameOf(type.expression), type.typeParameters?.params ?? [], place);
    default:
      return [];
  }
};

/** Refuses a body that doesn't match the type that the operation declares for it. */
export const checkBody = (operation: string, params: Record<string, unknown>) => {
  const body = declared().bodies.get(operation);
  // If the body is required, the router has refused the request already.
  if (!body || params[body.parameter] === undefined) return;
  const [wrong] = wrongIn(params[body.parameter], body.type, { field: [] });
  if (!wrong) return;
  const name = wrong.join('.') || body.parameter;
  refuse('INVALID_ARGUMENT', `${name} is missing or not valid.`, badRequest(name));
};

/** Checks the body before the handler runs, so that handlers can trust its declared type. */
export const withCheckedBodies = (handlers: Handlers): Handlers =>
  Object.fromEntries(
    Object.entries(handlers).map(([operation, handler]) => {
      const { parameters } = allOperations[operation as OperationName];
      if (!Object.values(parameters).some((parameter) => parameter.in === 'body'))
        return [operation, handler];
      const checked = (call: Call<never>) => {
        checkBody(operation, call.params);
        return handler(call);
      };
      return [operation, checked];
    }),
  );
