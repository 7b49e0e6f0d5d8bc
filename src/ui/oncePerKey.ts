/** Whoever asks for something that is on its way already waits for the same answer. */
export function oncePerKey<Answer>(ask: (key: string) => Promise<Answer>) {
  const running = new Map<string, Promise<Answer>>();
  return (key: string): Promise<Answer> => {
    let answer = running.get(key);
    if (!answer) {
      answer = ask(key).finally(() => running.delete(key));
      running.set(key, answer);
    }
    return answer;
  };
}
