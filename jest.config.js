// Loads the sandbox's settings from `.env`, as the bundler does.
require('@expo/env').load(__dirname, { silent: true });

// The tests run in the time zone of India, where the backend and its customers are. To test another time zone, call
// `travelTo` from `sandbox/testing.ts`.
process.env.TZ = 'Asia/Kolkata';

module.exports = {
  preset: 'jest-expo',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  // On a busy machine, rendering a whole page can take several seconds.
  testTimeout: 20_000,
  // Each test file leaves some of its modules in the memory of its worker. Jest restarts a worker that uses more memory
  // than this.
  workerIdleMemoryLimit: '1200MB',
  // Ignores builds, because they contain copies of the project's files and can be created or deleted while the tests
  // run.
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/'],
};
