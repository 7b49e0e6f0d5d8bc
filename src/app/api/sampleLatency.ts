/*
 * Sends an analytics event with a request's address and duration, if the user's experiment variant
 * and the address both qualify.
 */
import { EventModule } from '../analytics/EventModule';
import { useExperimentStore } from '../experiments/experimentStore';
import { LIVE_EXPERIMENTS } from '../experiments/liveExperiments';

const LATENCY_EVENT = 687540310;
const { name, variants } = LIVE_EXPERIMENTS.API_LATENCY;

/**
 * Nothing anchors these patterns: a missing first slash or a query such as ?offer=WELCOME_PACK
 * changes nothing, while [^/]+ takes exactly one path segment.
 */
const MEASURED = [
  /livestream-gamification-service\/v1\/public\/levels\/landing/,
  /payments-api-gateway\/v1\/products/,
  /livestream-service\/v1\/public\/livestreams\/[^/]+\/sendGift\/[^/]+/,
  /livestream-gamification-service\/v1\/public\/users\/[^/]+\/user-items\/summary/,
  /leaderboard-service\/v1\/public\/platform-leaderboards\/[^/]+\/records/,
];

export function logAPILatency(url: string): boolean {
  return MEASURED.some((path) => path.test(url));
}

/** Tells analytics how long some answers took, for the users who are in the experiment. */
export function sampleLatency(url: string, responseDurationMS: number) {
  const variant = useExperimentStore.getState().getExperimentData(name)?.variant;
  // Without experiment data the variant is undefined, so the user counts as outside.
  if (variant !== variants.VARIANT1 || !logAPILatency(url)) return;
  EventModule.trackEventV2({ eventId: LATENCY_EVENT, url, responseDurationMS });
}
