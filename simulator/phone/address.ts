// What the phone's page is asked for. The panel, tests and people with a camera all use this form:
//
//   /phone.html?open=Gift tray                     a ready opening of panel/openings.ts
//   /phone.html?open=/wallet                       any path, as if opened from a live room
//   /phone.html?gallery=picker&page=Date of birth  a page of gallery/picker.tsx by itself
//
// Any of these may follow; an opening may have its own wish where nothing is said here:
//
//   &platform=android|ios  &user=asha|ravi|nobody  &older=yes|no  &views=yes|no  &maker=vivo
//   &environment=production|staging  &feed=many|one

import type { HostSettings } from '../host/SimulatedHost';
import type { Platform, UserName } from '../host/users';

export interface PhoneAddress {
  open?: string;
  gallery?: string;
  page?: string;
  platform?: Platform;
  user?: UserName | 'nobody';
  older?: 'yes' | 'no';
  views?: 'yes' | 'no';
  maker?: string;
  environment?: 'production' | 'staging';
  /** Whether the host's live feed takes the neighbours of a live stream, too. */
  feed?: 'many' | 'one';
}

export function readAddress(search: string): PhoneAddress {
  return Object.fromEntries(new URLSearchParams(search));
}

export function phoneUrl(address: PhoneAddress): string {
  const said = Object.entries(address).filter(([, value]) => value !== undefined);
  return `/phone.html?${new URLSearchParams(said)}`;
}

export function hostSettings({
  platform = 'android',
  user = 'asha',
  older = 'no',
  views = 'yes',
  maker = 'Simulated',
  feed = 'many',
}: PhoneAddress): Partial<HostSettings> {
  return {
    platform,
    user: user === 'nobody' ? null : user,
    older: older === 'yes',
    hasViews: views === 'yes',
    maker,
    feedEntry: feed === 'many' ? 'navigateToLiveFeed' : 'navigateToLiveStream',
  };
}
