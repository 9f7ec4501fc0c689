import { reportCrash } from './crashReports';

const mockSdk = { init: () => {}, captureException: jest.fn() };
const mockLoad = jest.fn(() => ({ sdk: mockSdk }));
jest.mock('./crashReportSdk', () => mockLoad());
jest.mock('@/services/environment', () => ({ appEnvironment: { sentryDsn: 'https://key@reports.test/1' } }));

test('crashes are reported even if the SDK failed to load at first', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const failToLoad = () => {
    throw new Error('Loading chunk 7 failed.');
  };
  mockLoad.mockImplementationOnce(failToLoad).mockImplementationOnce(failToLoad);
  for (const crash of ['first', 'second']) {
    reportCrash(crash);
    await jest.advanceTimersByTimeAsync(1000);
  }
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockSdk.captureException.mock.calls.map(([crash]) => crash)).toEqual(['first', 'second']);
});
