import { type Experiment, LIVE_EXPERIMENTS } from '../../src/app/experiments/liveExperiments';
import { type Endpoint, type EndpointRequest, serverState } from './endpoint';

const running: Experiment[] = Object.values(LIVE_EXPERIMENTS);

/** The variant that everybody is in, by the experiment's name. Change them to see the others. */
export const variants = serverState<Record<string, string>>(() => ({
  ...Object.fromEntries(running.map(({ name, control }) => [name, control])),
  // Its users time some requests, so there is something to see among the events.
  API_Latency: 'variant-1',
}));

function variantItem(expId: string) {
  const experiment = running.find(({ ids }) => Object.values(ids).includes(expId));
  return experiment ? [{ expId, variant: variants[experiment.name], version: 1 }] : [];
}

type Lookup = { id: string; expList: string[] }[];

export const experiments: Endpoint[] = [
  [
    'POST',
    '/e13n-lookup-service/v2.0.0/fetchVariant',
    ({ body }: EndpointRequest<Lookup>) =>
      Object.fromEntries(body.map(({ id, expList }) => [id, expList.flatMap(variantItem)])),
  ],
  ['POST', '/e13n-lookup-service/v1.0.0/ack-events', () => ({})],
];
