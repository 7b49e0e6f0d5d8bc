import type { ReactNode } from 'react';

/** A sheet over a live stream, the whole screen elsewhere. */
export function Wrapper({ children }: { children: ReactNode }) {
  return <>{children}</>;
}
