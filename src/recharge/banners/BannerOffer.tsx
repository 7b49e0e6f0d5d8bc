import type { RechargeBanner } from '../types';
import { BannerLine } from './BannerLine';
import { BonusCountdown } from './BonusCountdown';

/** What the user gets, and until when. */
export function BannerOffer({ subtitle, expiresAt, ui = {} }: RechargeBanner) {
  const { subtitleColor, subtitleCdnUrl, expiresAtColor: color = 'white' } = ui;
  return (
    <>
      <BannerLine
        text={subtitle}
        textStyle="caption"
        color={subtitleColor}
        icon={{ iconUrl: subtitleCdnUrl, iconSize: '3' }}
      />
      <BonusCountdown expiresAt={expiresAt} color={color} />
    </>
  );
}
