/*
 * Shows the phone in an iframe that is laid out at its real size in points and then scaled down to
 * fit the window. The page inside puts its phone on its own window, and the load handler passes
 * that to setPhone, from where the rest of the panel gets it. A new start.run gives the iframe a
 * new key, so React replaces it and the page loads afresh even when the address is the same.
 */
import { useEffect, useState } from 'react';
import type { Phone, usePhone } from './usePhone';

/** Points across and down. The first has a notch where it is an iPhone. */
export const sizes = { long: [390, 844], short: [375, 667], small: [320, 568] } as const;
export type Size = keyof typeof sizes;

/**
 * Pixels of the window's height that are kept free around the phone.
 */
const AROUND = 96;

/**
 * Follows the window's height through resize events, so that the scale is worked out again; the
 * listener goes when the component does.
 */
function useWindowHeight() {
  const [height, setHeight] = useState(window.innerHeight);
  useEffect(() => {
    const measure = () => setHeight(window.innerHeight);
    window.addEventListener('resize', measure);
    return () => window.removeEventListener('resize', measure);
  }, []);
  return height;
}

type Props = Pick<ReturnType<typeof usePhone>, 'start' | 'phone' | 'setPhone'> & { size: Size };

export function PhoneFrame({ start, phone, setPhone, size }: Props) {
  const [short, long] = sizes[size];
  const isLandscape = phone?.host.view.isLandscape;
  // Turning swaps the sides: "long" is 390 by 844 upright and 844 by 390 in landscape.
  const [width, height] = isLandscape ? [long, short] : [short, long];
  // Never enlarges, and fits both the height left over and a width of 520. In a window 900 high,
  // "long" upright gets min(1, 804 / 844, 520 / 390), about 0.95; in landscape the width decides,
  // with 520 / 844, about 0.62.
  const scale = Math.min(1, (useWindowHeight() - AROUND) / height, 520 / width);
  return (
    <div className="frame" style={{ width: width * scale, height: height * scale }}>
      <iframe
        key={start.run}
        title="Phone"
        src={start.url}
        style={{ width, height, transform: `scale(${scale})` }}
        onLoad={({ currentTarget }) => setPhone(currentTarget.contentWindow?.phone as Phone)}
      />
    </div>
  );
}
