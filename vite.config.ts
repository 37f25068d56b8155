import { defineConfig } from 'vitest/config';

export default defineConfig({
  // pages find their files beside them, wherever a web view or a server puts them
  base: './',
  publicDir: 'www',
  // no package is part of the page
  optimizeDeps: { noDiscovery: true },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 1500,
    rolldownOptions: { input: ['index.html', 'web.html'] },
  },
  // pages on a slow machine take their time
  test: { include: ['test/**/*.test.ts'], testTimeout: 120_000 },
});
