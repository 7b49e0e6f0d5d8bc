import { Text } from 'react-native';
import { screenWidth } from '../../app/device';
import { SvgProgressBar } from '../../ui/SvgProgressBar';
import { tw } from '../../ui/tw';
import type { RechargeBanner } from '../types';
import { progressText } from './bannerTexts';

/** As wide as the texts may be. A small phone has less room beside the rewards. */
export const progressBarWidth = Math.min(228, screenWidth - 110);

/** How far the user has come. */
export function BannerProgress({ progress = {}, ui = {} }: RechargeBanner) {
  const { current = 0, target = 0, showProgressBarText, text } = progress;
  const { startColor, endColor, startColorAlpha, endColorAlpha } = ui.progressColor ?? {};
  const count = progressText(progress);
  return (
    <>
      <SvgProgressBar
        absoluteWidth={progressBarWidth}
        currentPoints={current}
        targetPoints={target}
        taskBarGradient={{
          startColor: { code: startColor, alpha: startColorAlpha || 1 },
          endColor: { code: endColor, alpha: endColorAlpha || 1 },
        }}
        progressAnimationDuration={1000}
        // Without both it shows how much is done, in percent.
        currentLevelId={showProgressBarText ? text?.start : undefined}
        nextLevelId={showProgressBarText ? text?.end : undefined}
      />
      {count ? (
        <Text style={tw.style('overlineSemiBold text-white text-right')}>{count}</Text>
      ) : null}
    </>
  );
}
