import { defineConfig } from 'vitest/config';
import { packs } from './tools/packs.ts';

export default defineConfig({
  // pages find their files beside them, wherever a web view or a server puts them
  base: './',
  publicDir: 'www',
  plugins: [packs()],
  // no package is part of the page
  optimizeDeps: { noDiscovery: true },
  build: {
    target: 'es2021',
    chunkSizeWarningLimit: 1500,
    rolldownOptions: { input: ['index.html', 'web.html'] },
  },
  // pages wait a lot: all at once, and on a slow machine they take their time
  test: { include: ['test/**/*.test.ts'], testTimeout: 120_000, hookTimeout: 60_000, maxConcurrency: 12 },
});
