/*
 * Lists the gallery's pages by file, and reports the one that is clicked as a file and a title.
 * The list comes from the phone, and only when the details element is first toggled, so a closed
 * gallery costs nothing.
 */
import { useState } from 'react';
import type { Phone } from './usePhone';

interface Props {
  phone?: Phone;
  current: string;
  onOpen: (file: string, page: string) => void;
}

/** The pieces that screens are made of, each by itself. */
export function Gallery({ phone, current, onOpen }: Props) {
  const [files, setFiles] = useState<[file: string, titles: string[]][]>([]);
  // Closing toggles too, so the length check keeps a loaded list from being asked for again. While
  // it is empty, as when there was no phone yet, the next toggle tries once more.
  const list = () => {
    if (!files.length) phone?.listPages().then(setFiles);
  };
  return (
    <details onToggle={list}>
      <summary>Gallery</summary>
      <div className="list">
        {files.map(([file, titles]) => (
          <ul key={file} aria-label={file}>
            {titles.map((title) => (
              <li key={title}>
                <button
                  type="button"
                  aria-current={current === `${file}/${title}`}
                  onClick={() => onOpen(file, title)}
                >
                  {title}
                </button>
              </li>
            ))}
          </ul>
        ))}
      </div>
    </details>
  );
}
