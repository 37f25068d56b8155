import { availableParallelism } from 'node:os';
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
  // pages wait a lot, so several run at once; on a busy machine they take their time
  test: { include: ['test/**/*.test.ts'], testTimeout: 300_000, hookTimeout: 300_000, maxConcurrency: Math.ceil(availableParallelism() / 2) },
});
