import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { Timer } from '../../ui/Timer';
import type { RechargeBanner } from '../types';
import { BannerLine } from './BannerLine';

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
      {expiresAt ? (
        <Timer
          key={expiresAt}
          expirationTime={expiresAt}
          timerOffset={0}
          leftComponent={<Icon iconUrl={ImageUrls.CLOCK_ICON} iconSize="3" tintColor={color} />}
          textStyle={['captionBold', { color }]}
        />
      ) : null}
    </>
  );
}
