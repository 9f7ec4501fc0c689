import { reportCrash } from './crashReports';

export const captureException = (error: unknown) => reportCrash(error);
