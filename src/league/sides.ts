import { ImageUrls } from '../ui/ImageUrls';

/** Those who receive gifts in live streams, and those who send them, race apart. */
export type Side = 'hosts' | 'gifters';

/** How each side is called in a path's query text, and what it wins. */
export const SIDES = {
  hosts: {
    user: 'host',
    currency: 'Diviv',
    icon: ImageUrls.ZODA,
    stack: ImageUrls.ZODA_STACK_LG,
  },
  gifters: {
    user: 'gifter',
    currency: 'Ririro',
    icon: ImageUrls.CHEERS,
    stack: ImageUrls.CHEERS_STACK_LG,
  },
} as const;

export type LeagueUser = (typeof SIDES)[Side]['user'];

interface SwitchOption {
  key: Side;
  name: string;
}

export const switchOptions: readonly [SwitchOption, SwitchOption] = [
  { key: 'hosts', name: 'Hosts' },
  { key: 'gifters', name: 'Gifters' },
];

/** Of each option, until it has been measured. */
export const SWITCH_WIDTH = 68;
