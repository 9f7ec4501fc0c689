/** The functions and constants with which the tables under `resources/` describe the API's operations. */

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type ReplyKind = 'json' | 'text' | 'void';

export interface Parameter<Value = unknown, Needed extends boolean = boolean> {
  in: 'path' | 'query' | 'header' | 'body' | 'form' | 'nowhere';
  required: Needed;
  kind?: 'text' | 'number' | 'boolean' | 'list';
  /** The name in the request, if it differs from the parameter's. */
  wireName?: string;
  /** Never set: only carries the type. */
  value?: Value;
}
type Parameters = Record<string, Parameter>;

const query = <Value>(kind: Parameter['kind']): Parameter<Value, false> => ({
  in: 'query',
  required: false,
  kind,
});

/** Query parameters, optional unless wrapped in `required`. */
export const text = query<string>('text');
export const number = query<number>('number');
export const boolean = query<boolean>('boolean');
export const texts = query<readonly string[]>('list');
export const oneOf = <Word extends string>() => text as Parameter<Word, false>;
export const manyOf = <Word extends string>() => texts as Parameter<readonly Word[], false>;

export const required = <Value>(parameter: Parameter<Value>): Parameter<Value, true> => ({
  ...parameter,
  required: true,
});
export const named = <P extends Parameter>(wireName: string, parameter: P): P => ({ ...parameter, wireName });

export const paged = { pageNo: required(number), pageSize: required(number) };
export const sorted = { ...paged, order: oneOf<'asc' | 'desc'>() };

export const header = (wireName: string): Parameter<string, false> => ({
  in: 'header',
  required: false,
  wireName,
});
/**
 * Path parameters needn't be declared: their placeholders in the path are enough. Declare one only to have another
 * parameter checked before it.
 */
export const path: Parameter<string, true> = { in: 'path', required: true };
/** Leaves the placeholder in the path unreplaced: the server takes the seller from the token. */
export const unsent: Parameter<never, false> = { in: 'nowhere', required: false };

export type OpenRecord = Record<string, unknown>;
export const body = <Model extends object = object>(): Parameter<Model, true> => ({
  in: 'body',
  required: true,
});
export const optionalBody = <Model extends object = object>(): Parameter<Model, false> => ({
  in: 'body',
  required: false,
});
export const file: Parameter<Blob, false> = { in: 'form', required: false };

type PlaceholdersOf<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | PlaceholdersOf<Rest>
  : never;
type Flat<T> = { [Name in keyof T]: T[Name] };
type Arguments<Path extends string, P extends Parameters> = Flat<
  { [Name in Exclude<PlaceholdersOf<Path>, keyof P>]: string } & {
    [Name in keyof P as P[Name] extends Parameter<unknown, true> ? Name : never]: ValueOf<P[Name]>;
  } & {
    [Name in keyof P as P[Name] extends Parameter<unknown, true> ? never : Name]?: ValueOf<P[Name]> | null;
  }
>;
type ValueOf<P> = P extends Parameter<infer Value> ? Value : never;

export class Operation<Arguments extends object = object, Reply = unknown> {
  readonly reply: ReplyKind = 'void';
  readonly takesToken: boolean = true;
  /** Never set: only carries the types. */
  readonly types?: { arguments: Arguments; reply: Reply };

  constructor(
    readonly method: Method,
    readonly path: string,
    /** In the order in which they are checked and added to the request. */
    readonly parameters: Parameters,
  ) {}

  json<T = unknown>() {
    return this.with<T>({ reply: 'json' });
  }
  text() {
    return this.with<string>({ reply: 'text' });
  }
  withoutToken() {
    return this.with<Reply>({ takesToken: false });
  }
  private with<T>(changes: Partial<Operation>): Operation<Arguments, T> {
    return Object.assign(new Operation<Arguments, T>(this.method, this.path, this.parameters), this, changes);
  }
}

const operation =
  (method: Method) =>
  // biome-ignore lint/complexity/noBannedTypes: {} means that there are no parameters besides those in the path
  <const Path extends string, P extends Parameters = {}>(
    template: Path,
    parameters?: P,
  ): Operation<Arguments<Path, P>, void> => {
    const fromPath = [...template.matchAll(/\{(\w+)\}/g)].map(([, name = '']) => [name, path] as const);
    const unnamed = fromPath.filter(([name]) => !(parameters && name in parameters));
    return new Operation(method, template, { ...Object.fromEntries(unnamed), ...parameters });
  };

export const get = operation('GET');
export const post = operation('POST');
export const put = operation('PUT');
export const patch = operation('PATCH');
export const del = operation('DELETE');
