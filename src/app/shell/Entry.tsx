import { Provider } from 'jotai';
import { useEffect, useMemo } from 'react';
import { facade } from '../api/facade';
import { config } from '../config';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { ErrorHandler } from '../errors/ErrorHandler';
import { safeJsonParse } from '../json';
import { checkForUpdate } from '../updates/checkForUpdate';
import { AppRoot } from './AppRoot';
import { connect } from './connect';
import type { LaunchData } from './launchData';

connect();

interface Props {
  /** The launch record, or its JSON text. */
  data?: string | LaunchData;
  rootTag?: number;
}

let launches = 0;

/** What the record says must hold before the first screen draws or asks a server. */
function launch(record: Props['data']) {
  const data = safeJsonParse<LaunchData>(record) ?? {};
  config.setActiveEnv(data.buildEnvironment);
  config.setIsDebug(data.isDebug);
  ErrorHandler.startErrorHandling();
  facade.setBaseUrlFromConfig();
  launches += 1;
  return { data, id: launches };
}

/** The root view as the host app knows it. A new record from the host starts it afresh. */
export function Entry({ data: record, rootTag }: Props) {
  const { data, id } = useMemo(() => launch(record), [record]);

  useEffect(() => {
    checkForUpdate();
  }, []);

  return (
    <Provider key={id}>
      <ErrorBoundary>
        <AppRoot data={data} tag={rootTag} />
      </ErrorBoundary>
    </Provider>
  );
}
