import { withCrashReports } from './crashReports';

export const fakeNativeCrash = () => withCrashReports((sdk) => sdk.crashNatively());
