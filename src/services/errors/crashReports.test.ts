import { reportCrash } from './crashReports';

const mockSdk = { init: () => {}, captureException: jest.fn() };
const mockLoad = jest.fn(() => ({ sdk: mockSdk }));
jest.mock('./crashReportSdk', () => mockLoad());
jest.mock('@/services/environment', () => ({ appEnvironment: { sentryDsn: 'https://key@reports.test/1' } }));

test('a crash is reported even if the SDK failed to load for an earlier crash', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockLoad.mockImplementationOnce(() => {
    throw new Error('Loading chunk 7 failed.');
  });
  for (const crash of ['first', 'second']) {
    reportCrash(crash);
    await new Promise(setImmediate);
  }
  expect(mockSdk.captureException.mock.calls).toEqual([['second', expect.anything()]]);
});
