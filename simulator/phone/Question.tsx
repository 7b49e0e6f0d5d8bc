/*
 * Shows one question of the host and reports back through it: the words of the chosen answer, or
 * that the user turned away by pressing beside the dialog.
 */
import { host } from '../host/host';
import type { Question as Asked } from '../host/questions';

/** A dialog or a sheet of the phone itself. */
export function Question({ kind, title, text, answers }: Asked) {
  // An answer's words are both its React key and what `host.answer` receives, so they must differ
  // within a question.
  return (
    <div className="question">
      <button
        type="button"
        className="beside"
        aria-label="Turn away"
        onClick={() => host.turnAway()}
      />
      <section role="dialog" aria-label={title} className={kind}>
        <h1>{title}</h1>
        {text && <p>{text}</p>}
        <div className="answers">
          {answers.map(({ text: words, look, picture }) => (
            <button key={words} type="button" className={look} onClick={() => host.answer(words)}>
              {picture && <img src={`/pictures/${picture}.png`} alt="" />}
              {words}
            </button>
          ))}
        </div>
      </section>
    </div>
  );
}
