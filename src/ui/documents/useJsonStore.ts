import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { useLatest } from '../../app/hooks/useLatest';
import { JsonFetchService } from './JsonFetchService';

interface Reading<Document> {
  key: string;
  data: Document | undefined;
  loading: boolean;
  error: boolean;
}

interface ReaderOptions<Document> {
  /** Hears of every document that the reader gets, of a kept one while it is first drawn. */
  onLoad?: (document: Document) => void;
}

/** The document of the key: at once when it is kept, else when the server has sent it. */
export function useJsonStore<Document = unknown>(
  key: string,
  { onLoad }: ReaderOptions<Document> = {},
) {
  function open(): Reading<Document> {
    const data = (JsonFetchService.getCache(key) || undefined) as Document | undefined;
    if (data) onLoad?.(data);
    return { key, data, loading: !data, error: false };
  }
  const [state, setState] = useState(open);
  let reading = state;
  if (reading.key !== key) {
    reading = open();
    setState(reading);
  }

  const latest = useLatest({ key, onLoad });
  const newest = useRef(0);

  const reload = useCallback(async () => {
    newest.current += 1;
    const request = newest.current;
    const { key } = latest.current;
    setState((old) => (old.loading ? old : { ...old, loading: true, error: false }));
    try {
      const data = (await JsonFetchService.fetchKey(key)) as Document;
      if (request !== newest.current) return;
      latest.current.onLoad?.(data);
      setState({ key, data, loading: false, error: false });
    } catch {
      if (request === newest.current) setState((old) => ({ ...old, loading: false, error: true }));
    }
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each key is opened once
  useLayoutEffect(() => {
    if (!reading.data) reload();
    return () => {
      // Nobody waits for this document any more.
      newest.current += 1;
    };
  }, [key]);

  const { data, loading, error } = reading;
  return { data, loading, error, reload };
}
