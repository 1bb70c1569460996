/** The app talks to this phone's own sandbox, as the browser's does. */
jest.mock('@/core/config/environment', () => {
  const { Platform } = jest.requireActual('react-native');
  const page = globalThis as { location?: unknown };
  page.location = { origin: process.env[`SANDBOX_${Platform.OS}`] };
  const environment = jest.requireActual('@/core/config/environment.web');
  delete page.location;
  return environment;
});
