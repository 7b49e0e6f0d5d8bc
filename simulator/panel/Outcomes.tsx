/*
 * Sets how the host and the camera of the running phone will answer. The values live on those two
 * objects and not in React state: each choice writes straight into them, then forces a render that
 * reads them back. The choices for the servers are kept apart in ServerOutcomes. A phone is
 * required, so the parent must not render this before there is one.
 */
import { useReducer } from 'react';
import { Choice } from './Choice';
import { ServerOutcomes } from './ServerOutcomes';
import type { Phone } from './usePhone';

/** How the user and the host will react when the module asks them for something. */
export function Outcomes({ phone: { host, camera } }: { phone: Phone }) {
  // The count itself is never read. React can't see a change inside host or camera, so raising the
  // count is what makes the radio buttons follow.
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  // Changes the object in place, because the phone holds the same one and a copy would not reach
  // it. The write comes before the render that shows it: set(camera, { upload: 'fails' }) alters
  // upload alone and leaves outcome as it was. Partial<Target> lets the compiler check names and
  // values.
  const set = <Target extends object>(target: Target, change: Partial<Target>) => {
    Object.assign(target, change);
    drawAgain();
  };
  return (
    <section>
      <h2>How the next one ends</h2>
      <Choice
        label="Purchase"
        value={host.purchase}
        options={{
          SUCCESS: 'Works',
          PENDING: 'Pending',
          FAILURE: 'Declined',
          user_cancelled: 'Cancel',
          billing_error: 'Store fails',
          api_error: 'Server fails',
        }}
        onChange={(purchase) => set(host, { purchase })}
      />
      <Choice
        label="Camera"
        value={camera.outcome}
        options={{
          picture: 'Picture',
          'no picture': 'No picture',
          cancelled: 'Cancel',
          failed: 'Fail',
        }}
        onChange={(outcome) => set(camera, { outcome })}
      />
      <Choice
        label="Upload"
        value={camera.upload}
        options={{ works: 'Works', fails: 'Fails', 'no address': 'No address' }}
        onChange={(upload) => set(camera, { upload })}
      />
      <Choice
        label="Teaser"
        value={host.teaserUpload}
        options={{
          Uninitiated: 'None yet',
          InProgress: 'On its way',
          Success: 'Uploaded',
          Error: 'Failed',
        }}
        onChange={(teaserUpload) => set(host, { teaserUpload })}
      />
      <Choice
        label="Follow, invite"
        value={host.memberAnswer}
        options={{ works: 'Works', refused: 'Refused', none: 'No answer' }}
        onChange={(memberAnswer) => set(host, { memberAnswer })}
      />
      <ServerOutcomes />
    </section>
  );
}
