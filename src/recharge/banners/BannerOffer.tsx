/*
 * Stacks a banner's subtitle line over its expiry, leaving out whichever the banner lacks.
 */
import { Expiry } from '../../ui/Expiry';
import type { RechargeBanner } from '../types';
import { BannerLine } from './BannerLine';

/** What the user gets, and until when. */
export function BannerOffer({ subtitle, expiresAt, ui = {} }: RechargeBanner) {
  const { subtitleColor, subtitleCdnUrl, expiresAtColor } = ui;
  // The double negation matters: a bare 0 in expiresAt would be rendered as text outside a Text,
  // which React Native rejects.
  return (
    <>
      <BannerLine
        text={subtitle}
        textStyle="caption"
        color={subtitleColor}
        icon={{ iconUrl: subtitleCdnUrl, iconSize: '3' }}
      />
      {!!expiresAt && (
        <Expiry expiresAt={expiresAt} color={expiresAtColor} textStyle="captionBold" />
      )}
    </>
  );
}
