/*
 * Lists the ready openings by group and narrows them by the typed text. One field serves two
 * purposes: text that begins with a slash is a path to open, and anything else is a search. Both
 * ways end in onOpen, with a name from the list or with the path as typed.
 */
import { useState } from 'react';
import { RoutesList } from '../../src/app/router/paths';
import { openings } from './openings';

interface Props {
  /**
   * Compared with the names in the list, so a typed path marks none of them.
   */
  current?: string;
  onOpen: (nameOrPath: string) => void;
}

/** Every ready opening, and a field that finds them or takes any path. */
export function Screens({ current, onOpen }: Props) {
  const [text, setText] = useState('');
  // Only the first character decides, so a space before the slash makes the text a search.
  const isPath = text.startsWith('/');
  // A path leaves the whole list in place, since no name would match it. A search ignores case and
  // matches anywhere: "IPHONE" finds "Store, iPhone". Empty text is part of every name, so at
  // first all are listed.
  const isWanted = (name: string) => isPath || name.toLowerCase().includes(text.toLowerCase());

  return (
    <section className="screens">
      <h2>Open a screen</h2>
      <form
        className="row"
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and load the panel anew.
          event.preventDefault();
          // Repeats the condition of the button, so that a search is never opened as a path.
          if (isPath) onOpen(text);
        }}
      >
        <input
          aria-label="Find a screen or type a path"
          placeholder="Find, or / for any path"
          list="paths"
          value={text}
          onChange={({ target }) => setText(target.value)}
        />
        <button type="submit" disabled={!isPath}>
          Open
        </button>
      </form>
      <datalist id="paths">
        {isPath && Object.values(RoutesList).map((path) => <option key={path}>{path}</option>)}
      </datalist>
      <div className="list">
        {Object.entries(openings).map(([group, rows]) => (
          <ul key={group} aria-label={group}>
            {Object.keys(rows)
              .filter(isWanted)
              .map((name) => (
                <li key={name}>
                  <button
                    type="button"
                    aria-current={name === current}
                    onClick={() => onOpen(name)}
                  >
                    {name}
                  </button>
                </li>
              ))}
          </ul>
        ))}
      </div>
    </section>
  );
}
