import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';

/** The address at which the development server hands out the phone's toolkit. */
const SERVED_TOOLKIT = '/native/reactNative.ts';

const standIns: Record<string, string> = {
  'react-native': '../native/reactNative.ts',
  '@d11/react-native-fast-image': '../native/FastImage.tsx',
  '@react-native-async-storage/async-storage': '../native/asyncStorage.ts',
  '@revopush/react-native-code-push': '../native/codePush.ts',
  'react-native-blob-util': '../native/blobUtil.ts',
  'react-native-keychain': '../native/keychain.ts',
  'react-native-safe-area-context': '../native/SafeArea.tsx',
  'react-native-webview': '../native/WebView.tsx',
};

/** Leads the module in the browser to stand-ins for the packages that need a phone. */
export function phoneToolkit(): Plugin {
  return {
    name: 'phone-toolkit',
    enforce: 'pre',
    config: () => ({
      optimizeDeps: {
        // Dependencies are bundled apart from the source. Without this they'd get a toolkit of
        // their own, and with it a second host and a second back button.
        rolldownOptions: {
          plugins: [
            {
              name: 'one-toolkit',
              resolveId: (id: string) =>
                id === 'react-native' ? { id: SERVED_TOOLKIT, external: true } : null,
            },
          ],
        },
      },
    }),
    async resolveId(id, importer) {
      if (this.environment.name !== 'client') return null;
      if (id.endsWith('/settings.json') && !importer?.endsWith('/settings.ts')) {
        return fileURLToPath(new URL('../native/settings.ts', import.meta.url));
      }
      const standIn = standIns[id];
      return standIn ? fileURLToPath(new URL(standIn, import.meta.url)) : null;
    },
    hotUpdate({ modules, server }) {
      if (modules.length) server.environments.client.hot.send({ type: 'full-reload' });
      // Left alone, the server gives changed files a new address. The bundled dependencies, which
      // browsers keep, would go on asking for the old one, and the toolkit would be there twice.
      return this.environment.name === 'client' ? [] : undefined;
    },
  };
}
