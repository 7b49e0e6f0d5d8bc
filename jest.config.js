module.exports = {
  preset: '@react-native/jest-preset',
  testMatch: ['<rootDir>/{src,simulator,scripts}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-[a-z-]+)?|@d11|@revopush|twrnc|jotai)/?)',
  ],
  setupFiles: ['<rootDir>/simulator/jest.setup.ts'],
  // A whole screen, loaded for the first time on a busy machine, can take longer than jest's 5 seconds.
  testTimeout: 20_000,
  // A worker that has run many files is slow to give back its memory at the end, and jest would
  // take it for one that hangs.
  workerIdleMemoryLimit: '150MB',
};
