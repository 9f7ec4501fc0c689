const MOST_LINES = 20;

/** What this run of the app has decided about updates, the latest first. */
export const otaUpdatesLogs: string[] = [];

export const logUpdate = (line: string) => {
  otaUpdatesLogs.unshift(line);
  otaUpdatesLogs.splice(MOST_LINES);
};
