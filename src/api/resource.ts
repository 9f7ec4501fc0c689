import type { Operation, Parameter } from './operation';
import {
  type ApiResponse,
  BaseAPI,
  type Configuration,
  canConsumeForm,
  JSONApiResponse,
  type RequestOptions,
  RequiredError,
  TextApiResponse,
  VoidApiResponse,
} from './runtime';

type Values = Record<string, unknown>;
type Operations = Record<string, Operation>;

/** An operation without parameters takes no argument. If all parameters are optional, so is the argument. */
type ArgumentsOf<Parameters> = keyof Parameters extends never
  ? []
  : object extends Parameters
    ? [requestParameters?: Parameters]
    : [requestParameters: Parameters];
type Call<O, Raw extends boolean> =
  O extends Operation<infer Parameters, infer Reply>
    ? (...parameters: ArgumentsOf<Parameters>) => Promise<Raw extends true ? ApiResponse<Reply> : Reply>
    : never;
type Methods<Table extends Operations> = {
  [Name in keyof Table]: Call<Table[Name], false>;
} & {
  [Name in keyof Table & string as `${Name}Raw`]: Call<Table[Name], true>;
};
interface ResourceClass<Table extends Operations> {
  new (configuration: Configuration): BaseAPI & Methods<Table>;
  readonly operations: Table;
}

const wrapperOf = { json: JSONApiResponse, text: TextApiResponse, void: VoidApiResponse };

/** Returns a class with two methods for each operation: `x` resolves to the value, `xRaw` to the whole response. */
export const resource = <Table extends Operations>(operations: Table) => {
  class Resource extends BaseAPI {
    static readonly operations = operations;

    async call(name: string, values: Values = {}): Promise<ApiResponse<unknown>> {
      const operation = operations[name] as Operation;
      const response = await this.request(requestFor(name, operation, values, this.configuration));
      return new wrapperOf[operation.reply](response);
    }
  }
  const methods = Object.keys(operations).map((name) => ({
    async [name](this: Resource, values?: Values) {
      return (await this.call(name, values)).value();
    },
    [`${name}Raw`](this: Resource, values?: Values) {
      return this.call(name, values);
    },
  }));
  Object.assign(Resource.prototype, ...methods);
  return Resource as unknown as ResourceClass<Table>;
};

const isMissing = (value: unknown) => value === undefined || value === null;

const requestFor = (
  name: string,
  operation: Operation,
  values: Values,
  { accessToken }: Configuration,
): RequestOptions => {
  const { method, path, parameters, takesToken } = operation;
  const missing = Object.keys(parameters).find(
    (field) => parameters[field]?.required && isMissing(values[field]),
  );
  if (missing) throw new RequiredError(missing, name);

  const request: RequestOptions = { path, method, headers: {}, query: {} };
  for (const [field, parameter] of Object.entries(parameters)) put(request, field, parameter, values[field]);

  const token = takesToken && (typeof accessToken === 'function' ? accessToken('bearer', []) : accessToken);
  if (token) request.headers.Authorization = `Bearer ${token}`;
  return request;
};

const put = (request: RequestOptions, field: string, parameter: Parameter, value: unknown) => {
  const wireName = parameter.wireName ?? field;
  switch (parameter.in) {
    case 'path':
      request.path = request.path.replace(`{${field}}`, pathText(field, value));
      break;
    case 'query':
      request.query[wireName] = value;
      break;
    case 'header':
      if (!isMissing(value)) request.headers[wireName] = String(value);
      break;
    case 'body':
      request.headers['Content-Type'] = 'application/json';
      request.body = value ?? undefined;
      break;
    case 'form':
      request.body = formWith(value);
  }
};

const pathText = (field: string, value: unknown) => {
  const text = String(value);
  // `encodeURIComponent` doesn't escape dots, and these two would change the path to that of another operation.
  if (text === '.' || text === '..') throw new Error(`"${text}" is no ${field}.`);
  return encodeURIComponent(text);
};

const formWith = (file: unknown) => {
  const form = canConsumeForm([{ contentType: 'multipart/form-data' }])
    ? new FormData()
    : new URLSearchParams();
  if (!isMissing(file)) (form as FormData).append('file', file as Blob);
  return form;
};
