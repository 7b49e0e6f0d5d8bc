/*
 * Plays the native pages that the host would lay over the module: a login, the live feed, or, for
 * other requests, the request itself as JSON. The `page` in the host's view decides which is
 * drawn. The buttons act through `host`, either by changing that view or by sending the module the
 * event that it would get from the real page.
 */
import { host } from '../host/host';
import { type FeedVisit, leaveFeed } from '../host/liveFeed';
import type { HostView, LiveFeed } from '../host/SimulatedHost';
import type { UserName } from '../host/users';

/**
 * Enough for pages that have nothing to report. The feed goes through `leaveFeed` instead, which
 * gets the visit's figures.
 */
const close = () => host.show({ page: null });

function LoginPage({ referrer }: { referrer?: string }) {
  // Called while drawing, it returns the click handler for that user; the login itself waits for
  // the click.
  const logIn = (user: UserName) => () => host.logIn(user);
  return (
    <section className="page">
      <h1>Log in to go on</h1>
      {referrer && <p>{referrer}</p>}
      <button type="button" onClick={logIn('asha')}>
        Continue as Asha
      </button>
      <button type="button" onClick={logIn('ravi')}>
        Continue as Ravi
      </button>
      <button type="button" className="quiet" onClick={close}>
        Not now
      </button>
    </section>
  );
}

/** The host's feed, in which a viewer may stay a moment or swipe on for long. */
function FeedPage(feed: LiveFeed) {
  const { link, lives, activeIndex } = feed;
  const leave = (visit: FeedVisit) => () => leaveFeed(host, feed, visit);
  return (
    <section className="page">
      <h1>Live</h1>
      <p>{link}</p>
      <ol>
        {lives.map((id, index) => (
          <li key={id} aria-current={index === activeIndex}>
            {id}
          </li>
        ))}
      </ol>
      <button type="button" onClick={leave({ liveFeedTimeSpent: 5, noOfSwipes: 0 })}>
        Back after a look
      </button>
      <button type="button" onClick={leave({ liveFeedTimeSpent: 600, noOfSwipes: 20 })}>
        Back after many
      </button>
    </section>
  );
}

/** Tells the module how the upload goes, as the app does while the user is back in the module. */
async function uploadTeaser(scheduleId: string) {
  // The page goes first, so the module is in view again while the upload's events arrive.
  close();
  host.send('SCHEDULE_TEASER_STATUS', { scheduleId, status: 'InProgress' });
  await new Promise((resolve) => setTimeout(resolve, 3000));
  // The server has to know the teaser before `Success` is sent, or a module that asks again on
  // that event could still get the schedule without it.
  await fetch(`/simulator/schedules/${scheduleId}/teaser`, { method: 'POST' });
  host.send('SCHEDULE_TEASER_STATUS', { scheduleId, status: 'Success' });
}

/**
 * All fields are optional because a request can be for any native page, and only some carry these.
 */
interface Launched {
  type?: string;
  scheduleData?: { scheduleId: string };
  playerData?: { index: number };
}

/** A native page of the host app. */
export function HostPage({ page }: { page: NonNullable<HostView['page']> }) {
  if (page.kind === 'login') return <LoginPage referrer={page.referrer} />;
  if (page.kind === 'live feed') return <FeedPage {...page} />;
  // The cast checks nothing at run time, so each special button below wants both the matching
  // `type` and the data that it reads.
  const { type, scheduleData, playerData } = page.request as Launched;
  return (
    <section className="page">
      <h1>The host app shows</h1>
      <pre>{JSON.stringify(page.request, null, 2)}</pre>
      {type === 'add_teaser_video' && scheduleData && (
        <button type="button" onClick={() => uploadTeaser(scheduleData.scheduleId)}>
          Upload
        </button>
      )}
      {type === 'live_video_player' && playerData && (
        <button
          type="button"
          onClick={() =>
            host.send('LIVE_VIDEO_PLAYER_WATCH_COMPLETED', { index: playerData.index })
          }
        >
          Watched to the end
        </button>
      )}
      <button type="button" onClick={close}>
        Back
      </button>
    </section>
  );
}
