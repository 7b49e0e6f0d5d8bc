import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { simulatedServers } from './simulator/vite/servers.mts';
import { phoneToolkit } from './simulator/vite/toolkit.mts';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const extensions = ['.web.js', '.mjs', '.js', '.ts', '.tsx', '.json'];

// Native code calls the global object so.
const define = { global: 'globalThis' };

// Makes the page with the simulated phone. The bundles for real phones come from metro.
export default defineConfig({
  root: at('simulator'),
  plugins: [phoneToolkit(), simulatedServers()],
  define,
  resolve: { extensions },
  // Dependencies are bundled apart, and see nothing of the settings above.
  optimizeDeps: { rolldownOptions: { resolve: { extensions }, transform: { define } } },
  server: { port: 8080, strictPort: true, fs: { allow: [at('.')] } },
  preview: { port: 8080, strictPort: true },
  build: {
    outDir: at('dist/phone'),
    emptyOutDir: true,
    rolldownOptions: {
      input: [at('simulator/index.html'), at('simulator/phone.html')],
      // "use client" means nothing here.
      checks: { moduleLevelDirective: false },
    },
  },
});
