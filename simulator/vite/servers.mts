/*
 * Plugs the simulated API host and picture host into Vite as middlewares, for the development
 * server as well as for the preview. Each request is offered to the two in the order of the file
 * list, and what neither answers goes on to Vite's next handler.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { fileURLToPath } from 'node:url';
import { type Connect, type Plugin, runnerImport } from 'vite';

/**
 * Resolves to true if it has answered the request, and to false to let the next handler try.
 */
type Serve = (request: IncomingMessage, response: ServerResponse) => Promise<boolean>;

const fileOf = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const files = ['../api/apiHost.ts', '../api/pictureHost.ts'].map(fileOf);

function handOver(load: () => Promise<{ serve: Serve }>): Connect.NextHandleFunction {
  return async (request, response, next) => {
    try {
      const { serve } = await load();
      if (!(await serve(request, response))) next();
    } catch (failure) {
      // Covers a failed load as well as a failed answer. Connect doesn't await handlers, so a
      // rejection left uncaught here would leave the request hanging.
      next(failure);
    }
  };
}

/** Lets the server of the page answer for the simulated servers and picture host as well. */
export function simulatedServers(): Plugin {
  return {
    name: 'simulated-servers',
    configureServer({ middlewares, ssrLoadModule }) {
      // Loaded anew when a file has changed.
      for (const file of files) {
        middlewares.use(handOver(() => ssrLoadModule(file) as Promise<{ serve: Serve }>));
      }
    },
    async configurePreviewServer({ middlewares }) {
      for (const file of files) {
        // Loaded once, when the preview starts: later edits need a restart to show.
        const { module } = await runnerImport<{ serve: Serve }>(file);
        middlewares.use(handOver(async () => module));
      }
    },
  };
}
