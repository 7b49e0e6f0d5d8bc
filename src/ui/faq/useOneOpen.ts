import { useCallback, useState } from 'react';

/** For a list with at most one open row: a press on a row opens it, or closes it when it is open. */
export function useOneOpen() {
  const [openId, setOpenId] = useState<string | null>(null);
  const toggle = useCallback((id: string) => setOpenId((open) => (open === id ? null : id)), []);
  return [openId, toggle] as const;
}
