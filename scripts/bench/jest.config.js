/**
 * Runs the benches with the main jest settings, the drawing hook set up first.
 */
const config = require('../../jest.config');

module.exports = {
  ...config,
  rootDir: '../..',
  setupFiles: ['<rootDir>/scripts/bench/drawings.ts', ...config.setupFiles],
  testMatch: ['<rootDir>/scripts/bench/*.bench.tsx'],
  testTimeout: 60_000,
};
