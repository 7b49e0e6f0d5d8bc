import { host } from '../host/host';
import type { Answer, Question } from '../host/questions';

/** An app that was opened from ours: one that pays, the browser, or the settings. */
export function OtherApp({ title, text, url = '', answers }: Question) {
  const choose = async ({ text: words, value }: Answer<unknown>) => {
    const reference = url && new URL(url).searchParams.get('tr');
    // The bank knows of it before our app is back and asks.
    if (value === true && reference) {
      await fetch(`/simulator/payments/${encodeURIComponent(reference)}`, { method: 'POST' });
    }
    host.answer(words);
  };
  return (
    <section className="page other-app">
      <h1>{title}</h1>
      {text && <b>{text}</b>}
      {url.startsWith(window.location.origin) && <iframe title="Browser" src={url} />}
      {answers.map((answer) => (
        <button
          key={answer.text}
          type="button"
          className={answer.look && 'quiet'}
          onClick={() => choose(answer)}
        >
          {answer.text}
        </button>
      ))}
    </section>
  );
}
