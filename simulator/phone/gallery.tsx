import { Provider } from 'jotai';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Router } from '../../src/app/router/Router';

/** Each file shows some pieces by themselves: title and component of each page. */
const files = import.meta.glob<{ default: Record<string, ComponentType> }>('../gallery/*.tsx');

/** One page with what every screen has around it; the file's first one without a title. */
export async function loadPage(file: string, title?: string): Promise<ComponentType> {
  const pages = (await files[`../gallery/${file}.tsx`]?.())?.default ?? {};
  const Page = title ? pages[title] : Object.values(pages)[0];
  if (!Page) throw new Error(`The gallery has no page "${title ?? ''}" in "${file}"`);
  return () => (
    <SafeAreaProvider>
      <Provider>
        <Router>
          <Page />
        </Router>
      </Provider>
    </SafeAreaProvider>
  );
}

/** The titles of all pages by their file. A file that doesn't load has none. */
export async function listPages(): Promise<[file: string, titles: string[]][]> {
  return Promise.all(
    Object.entries(files).map(async ([path, load]): Promise<[string, string[]]> => {
      const pages = await load().catch(() => ({ default: {} }));
      return [path.replace(/.*\/|\.tsx$/g, ''), Object.keys(pages.default)];
    }),
  );
}
