import { useEffect, useState } from 'react';
import { StyledImage } from '../../../ui/StyledImage';
import { CELEBRATION, dayLook, type Step } from './dayLook';
import type { Journey } from './journeyOf';
import { lighthouse } from './lighthouse';

const steps = Object.keys(CELEBRATION) as Step[];

/** The step at which the celebration of a new day stands, if there is one. It runs once. */
export function useCelebration({ days, highest, isCelebrated }: Journey): Step | undefined {
  const [step, setStep] = useState(isCelebrated ? steps[0] : undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    if (!isCelebrated) return;
    // No island may be missing while it changes its look.
    const looks = steps.flatMap((step) => days.map((day) => dayLook(day, highest, step)));
    const pictures = new Set(looks.flatMap(({ island, path }) => [island, path]));
    StyledImage.preload([...pictures].map((picture) => ({ uri: lighthouse[picture] })));

    const timers = steps.map((step) => setTimeout(() => setStep(step), CELEBRATION[step]));
    return () => timers.forEach(clearTimeout);
  }, []);
  return step;
}
