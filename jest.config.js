// The settings of the sandbox, as the bundler reads them.
require('@expo/env').load(__dirname, { silent: true });

// The company and its customers are in India. A test may take its phone elsewhere: `travelTo` of `sandbox/testing.ts`.
process.env.TZ = 'Asia/Kolkata';

module.exports = {
  preset: 'jest-expo',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  // Rendering a whole page takes long on a busy machine.
  testTimeout: 20_000,
  // Each file of tests leaves some of its modules behind: a worker that has gathered too many starts anew.
  workerIdleMemoryLimit: '1200MB',
  // Builds hold copies of the project, and come and go while the tests run.
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/'],
};
