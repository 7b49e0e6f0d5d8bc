import { useEffect } from 'react';
import { host } from '../host/host';
import { Away } from './Away';
import { HostPage } from './HostPage';
import { OtherApp } from './OtherApp';
import { Question } from './Question';
import { useHostView } from './useHostView';

function Toast({ text, isLong }: { text: string; isLong: boolean }) {
  useEffect(() => {
    const timer = setTimeout(() => host.show({ toast: null }), isLong ? 3500 : 2000);
    return () => clearTimeout(timer);
  });
  return (
    <p className="toast" role="status">
      {text}
    </p>
  );
}

/** Only to be seen: a text field takes what the real keyboard types. */
function Keyboard() {
  return (
    <div className="keyboard" aria-hidden onPointerDown={(event) => event.preventDefault()}>
      {['qwertyuiop', 'asdfghjkl', '⇧zxcvbnm⌫'].map((row) => (
        <div key={row}>
          {[...row].map((key) => (
            <kbd key={key}>{key}</kbd>
          ))}
        </div>
      ))}
      <div>
        <kbd>123</kbd>
        <kbd className="space">space</kbd>
        <kbd>return</kbd>
      </div>
    </div>
  );
}

/** What the host app and the phone itself show over the module. */
export function Front() {
  const { page, toast, questions, away } = useHostView();
  return (
    <>
      {page && <HostPage page={page} />}
      <Keyboard />
      {toast && <Toast {...toast} />}
      {questions.map((question, depth) => {
        const Asked = question.kind === 'app' ? OtherApp : Question;
        // biome-ignore lint/suspicious/noArrayIndexKey: only the newest ever leaves
        return <Asked key={depth} {...question} />;
      })}
      {away && <Away away={away} />}
      {host.platform === 'ios' && <time className="status">9:41</time>}
    </>
  );
}
