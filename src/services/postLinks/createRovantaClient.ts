import { Configuration, type ResponseContext } from '@/api';
import { config } from '@/services/environment';
import { BearerAuthMiddleware } from '@/services/rest/BearerAuthMiddleware';
import { ErrorMiddleware } from './ErrorMiddleware';
import { RovantaAPI } from './RovantaAPI';

const UNAVAILABLE = 'Oops! The service is temporarily unavailable. Please try again later. ';

const messageIn = (body: string): string => {
  try {
    return JSON.parse(body)?.message || UNAVAILABLE;
  } catch {
    return body;
  }
};

const handleError = async ({ response }: ResponseContext) => {
  throw new Error(messageIn(await response.clone().text()));
};

/** If `token` is a function, it is called before each request. */
export const createRovantaClient = (token: string | (() => Promise<string>)) =>
  new RovantaAPI(
    new Configuration({
      basePath: config.quorviaKeslinksApiEndPoint,
      middleware: [new BearerAuthMiddleware(token), new ErrorMiddleware({ handleError })],
    }),
  );
