/*
 * Covers the module with one of two views, chosen by the host's `away`. Both lead back through
 * `phone.takeUp()`, which sets `away` to null, and `Front` then stops drawing this.
 */
import type { HostView } from '../host/SimulatedHost';
import { phone } from './phone';

const OTHERS = [
  'telephone',
  'envelope',
  'camera',
  'musical-notes',
  'world-map',
  'books',
  'sunflower',
];

/** What the phone shows while the app isn't used: the locked screen, or all its apps. */
export function Away({ away }: { away: NonNullable<HostView['away']> }) {
  // The arrow functions keep the click event from reaching `takeUp` as its `link`.
  if (away === 'locked') {
    return (
      <button type="button" className="away locked" onClick={() => phone.takeUp()}>
        <time>9:41</time>
        <img src="/pictures/lock.png" alt="" />
        <span>Tap to unlock</span>
      </button>
    );
  }
  return (
    <div className="away apps">
      {OTHERS.map((name) => (
        <img key={name} src={`/pictures/${name}.png`} alt="" />
      ))}
      <button type="button" onClick={() => phone.takeUp()}>
        <img src="/pictures/singer.png" alt="" />
        Zubi
      </button>
    </div>
  );
}
