import { useEffect } from 'react';
import { useExperimentStore } from './experimentStore';
import type { LIVE_EXPERIMENTS } from './liveExperiments';

type ExperimentName = (typeof LIVE_EXPERIMENTS)[keyof typeof LIVE_EXPERIMENTS]['name'];

interface VariantOptions {
  expName: ExperimentName;
  /** Tells the server that the user has met the experiment. */
  sendAck?: boolean;
}

/** The user's variant of an experiment; "control" as long as none is known. */
export function useVariant({ expName, sendAck = true }: VariantOptions): string {
  const item = useExperimentStore((state) => state.experimentData[expName]);
  const acknowledge = useExperimentStore((state) => state.sendEventAcknowledgement);

  useEffect(() => {
    if (item && sendAck) acknowledge(item);
  }, [item, sendAck, acknowledge]);

  return item?.variant || 'control';
}
