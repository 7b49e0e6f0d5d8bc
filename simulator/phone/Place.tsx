/*
 * Draws the backdrop under the module, picked by the host's `place`, which `prepare` sets before a
 * screen is requested. The two places with something to watch share `Film` and differ in texts,
 * picture and gift tray.
 */
import type { ReactNode } from 'react';
import { Arrivals } from './Arrivals';
import { Goal } from './Goal';
import { phone } from './phone';
import { useHostView } from './useHostView';

interface FilmProps {
  title: string;
  detail: string;
  /**
   * The name of an opening, not a label: it goes to `phone.open` as it is.
   */
  tray: string;
  children: ReactNode;
}

/** Somebody to watch, and the host's own way to the gifts. */
function Film({ title, detail, tray, children }: FilmProps) {
  // `Goal` draws nothing outside the live room or without a goal, so it can stand here for short
  // videos, too.
  return (
    <>
      <div className="scene">{children}</div>
      <header className="creator">
        <img src="/pictures/man.png" alt="" />
        <div>
          <b>{title}</b>
          <span>{detail}</span>
        </div>
      </header>
      <Goal />
      <Arrivals />
      <button type="button" className="gifts" onClick={() => phone.open(tray)}>
        <img src="/pictures/gift.png" alt="Send a gift" />
      </button>
    </>
  );
}

/** What the host app shows under the module. */
export function Place() {
  const { place } = useHostView();
  if (place === 'live room') {
    return (
      <Film title="ravi" detail="Live · 1,284 watching" tray="Gift tray">
        <div className="spotlight" />
        <img src="/pictures/singer.png" alt="" />
      </Film>
    );
  }
  if (place === 'short video') {
    return (
      <Film title="ravi" detail="Evening at the lake" tray="Gift tray, short video">
        <div className="sunset" />
      </Film>
    );
  }
  // Whatever is neither of the two above ends here, and has no gift button.
  return (
    <div className="home">
      <img src="/pictures/woman.png" alt="" />
      <b>My profile</b>
      {['guitar', 'cat', 'balloon', 'star', 'rose', 'crown'].map((name) => (
        <img key={name} className="tile" src={`/pictures/${name}.png`} alt="" />
      ))}
    </div>
  );
}
