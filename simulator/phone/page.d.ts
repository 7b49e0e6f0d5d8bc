/// <reference types="vite/client" />

declare module 'react-dom/client' {
  import type { ReactNode } from 'react';

  export function createRoot(element: HTMLElement): { render(children: ReactNode): void };
}

/**
 * Without a body, whatever is imported from such a path is `any`.
 */
declare module '*/index.js';
