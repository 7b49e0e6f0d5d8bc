module.exports = {
  preset: '@react-native/jest-preset',
  testMatch: ['<rootDir>/{src,simulator}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-[a-z-]+)?|@d11|@revopush|twrnc|jotai)/?)',
  ],
  setupFiles: ['<rootDir>/simulator/jest.setup.ts'],
};
