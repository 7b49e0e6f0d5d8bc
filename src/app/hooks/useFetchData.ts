import { useCallback, useEffect, useRef, useState } from 'react';
import { statusOf } from '../api/outcome';
import { ErrorHandler } from '../errors/ErrorHandler';
import { useHistory } from '../router/Router';
import { useIsOpen } from './useIsOpen';
import { useLatest } from './useLatest';

export interface FetchOptions<Answer, Params, Data> {
  /** Without it nothing is fetched until `reload`. */
  enabled?: boolean;
  /** Handed to the service. Another value, or another record, fetches again. */
  fetchParams?: Params;
  /** The parameters or the answer name a person: a failure is reported without either. */
  isPersonal?: boolean;
  /** With data on the screen, a reload changes nothing until there is other data. */
  backgroundReload?: boolean;
  /** What to keep of the answer; without it the whole answer. */
  transformData?: (answer: Answer) => Data;
  onSuccessCall?: (answer: Answer) => void;
  onFailureCall?: (error: unknown) => void;
  /** Called once, with the first answer, unless the user came back to this screen. */
  onMountCallWithResponse?: (answer: Answer) => void;
}

export interface FetchState<Data> {
  loading: boolean;
  error: unknown;
  data: Data | null;
}

/** Loads what a screen shows. Only the newest of several requests reaches the screen. */
export function useFetchData<Answer, Params = undefined, Data = Answer>(
  service: (params: Params) => Promise<Answer>,
  options: FetchOptions<Answer, Params, Data> = {},
): FetchState<Data> & { reload: () => Promise<void> } {
  const { enabled = true, fetchParams } = options;
  const history = useHistory();
  const [state, setState] = useState<FetchState<Data>>({
    loading: enabled,
    error: null,
    data: null,
  });

  // Lets `reload` stay the same function and still see what the screen passed last.
  const latest = useLatest({ service, options });
  const isOpen = useIsOpen();
  const newest = useRef(0);
  const wasEnabled = useRef(enabled);
  const hasMountCallRun = useRef(false);

  const reload = useCallback(async () => {
    newest.current += 1;
    const request = newest.current;
    const ask = latest.current.service as (...params: unknown[]) => Promise<Answer>;
    const { fetchParams, isPersonal, backgroundReload } = latest.current.options;

    setState((old) =>
      (backgroundReload && old.data !== null) || (old.loading && !old.error)
        ? old
        : { ...old, loading: true, error: null },
    );
    try {
      const answer = await (fetchParams ? ask(fetchParams) : ask());
      if (request !== newest.current || !isOpen.current) return;

      const { transformData, onSuccessCall, onMountCallWithResponse } = latest.current.options;
      const data = transformData ? transformData(answer) : (answer as unknown as Data);
      setState({ loading: false, error: null, data });
      onSuccessCall?.(answer);
      if (!hasMountCallRun.current && history.action !== 'POP') {
        hasMountCallRun.current = true;
        onMountCallWithResponse?.(answer);
      }
    } catch (error) {
      if (request === newest.current) {
        setState((old) =>
          backgroundReload && old.data !== null
            ? { ...old, loading: false }
            : { loading: false, error, data: null },
        );
        latest.current.options.onFailureCall?.(error);
      }
      const url = failedUrl(error);
      if (isPersonal) {
        const [path] = url.split('?');
        ErrorHandler.reportStringError(`${path} Error in API`, `status=${statusOf(error)}`);
      } else {
        const params = JSON.stringify(fetchParams);
        ErrorHandler.reportStringError(`${url} Error in API with fetchParams: ${params}`, error);
      }
    }
  }, [history]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters fetch again
  useEffect(() => {
    if (enabled) {
      reload();
    } else if (wasEnabled.current) {
      // Whatever still runs is no longer wanted, and must not leave the screen loading.
      newest.current += 1;
      setState((old) => ({ ...old, loading: false }));
    }
    wasEnabled.current = enabled;
  }, [enabled, fetchParams, reload]);

  return { ...state, reload };
}

export function failedUrl(error: unknown): string {
  const { config, response } = (error ?? {}) as {
    config?: { url?: string };
    response?: { config?: { url?: string } };
  };
  return config?.url || response?.config?.url || 'no url';
}
