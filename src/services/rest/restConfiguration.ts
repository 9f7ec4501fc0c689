import { Configuration, ErrorWrappingMiddleware } from '@/api';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { appEnvironment } from '@/services/environment';
import { BearerAuthMiddleware } from './BearerAuthMiddleware';
import { DeviceInfoMiddleware } from './DeviceInfoMiddleware';
import { FirestoreTimestampMiddleware } from './FirestoreTimestampMiddleware';
import { LoggingMiddleware } from './LoggingMiddleware';

/** For all APIs but Rovanta's. `ErrorWrappingMiddleware` ends a failed call before its timestamps are converted. */
export const restConfiguration = new Configuration({
  basePath: appEnvironment.apiEndpoint,
  middleware: [
    new DeviceInfoMiddleware(),
    new BearerAuthMiddleware(),
    new LoggingMiddleware({
      requestLoggingEnabled: safeMarkDevFlag(false),
      responseLoggingEnabled: safeMarkDevFlag(false),
      logErrorResponseOnly: safeMarkDevFlag(true),
    }),
    new ErrorWrappingMiddleware(),
    new FirestoreTimestampMiddleware(),
  ],
});
