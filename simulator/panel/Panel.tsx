/*
 * Lays out the whole panel: the phone with its buttons, the controls, and the log. usePhone
 * supplies the phone and the ways to restart it, and this component hands them down. Controls work
 * in two ways: some act on the running phone at once, such as Back, Rotate and the outcomes, while
 * others, such as platform, maker and host views, go through restart. Until a phone has loaded,
 * the controls that need one are disabled or left out, but Restart, the screens and the network
 * can be used.
 */
import { AwayButtons } from './AwayButtons';
import { Choice } from './Choice';
import { Gallery } from './Gallery';
import { HostEvents } from './HostEvents';
import { Log } from './Log';
import { Network } from './Network';
import { Outcomes } from './Outcomes';
import { PaymentApps } from './PaymentApps';
import { PhoneFrame, type Size } from './PhoneFrame';
import { Screens } from './Screens';
import { usePhone } from './usePhone';
import { useStored } from './useStored';

/**
 * Choice deals in strings only, so the booleans of the host are shown as "yes" or "no", and the
 * same strings go to restart. With host.older true, the "Host app" group shows "Older"; choosing
 * "Current" calls restart({ older: 'no' }).
 */
export function Panel() {
  // Kept whole as well as taken apart, because PhoneFrame gets its start, phone and setPhone by
  // spreading it.
  const handle = usePhone();
  // restart is called bare, or with just the settings that change. Picking a gallery page also
  // passes open as undefined, since a page and an opening are two different things to show.
  const { phone, address, restart, open, changeUser } = handle;
  // The size belongs to the panel and not to the host: it is kept by useStored and reaches the
  // frame as a prop.
  const [size, setSize] = useStored<Size>('size', 'long');
  // Undefined until the frame has handed over its phone, which is why the section about the host
  // app waits for it. The values drawn there are read from this object on every render.
  const host = phone?.host;

  return (
    <>
      <div className="device">
        <nav aria-label="Phone">
          <button type="button" disabled={!phone} onClick={() => phone?.pressBack()}>
            Back
          </button>
          <button
            type="button"
            disabled={!phone}
            onClick={() => host?.show({ isLandscape: !host.view.isLandscape })}
          >
            Rotate
          </button>
          <AwayButtons phone={phone} />
          <button type="button" disabled={!phone} onClick={() => phone?.toggleKeyboard()}>
            Keyboard
          </button>
          <button type="button" disabled={!phone} onClick={() => phone?.pullToRefresh()}>
            Pull down
          </button>
          <button
            type="button"
            disabled={!phone}
            onClick={() => host?.send('APP_ROOT_SCREEN_CLOSE_SCREEN')}
          >
            Close screen
          </button>
          <button type="button" onClick={() => restart()}>
            Restart
          </button>
        </nav>
        <PhoneFrame {...handle} size={size} />
      </div>
      <div className="controls">
        <Screens current={address.open} onOpen={open} />
        <Gallery
          phone={phone}
          current={`${address.gallery}/${address.page}`}
          onOpen={(gallery, page) => restart({ gallery, page, open: undefined })}
        />
        {host && (
          <section>
            <h2>Phone and host app</h2>
            <Choice
              label="User"
              value={host.user ?? 'nobody'}
              options={{ asha: 'Asha', ravi: 'Ravi', nobody: 'Logged out' }}
              onChange={changeUser}
            />
            <Choice
              label="Platform"
              value={host.platform}
              options={{ android: 'Android', ios: 'iOS' }}
              onChange={(platform) => restart({ platform })}
            />
            <Choice
              label="Host app"
              value={host.older ? 'yes' : 'no'}
              options={{ no: 'Current', yes: 'Older' }}
              onChange={(older) => restart({ older })}
            />
            <Choice
              label="Host views"
              value={host.hasViews ? 'yes' : 'no'}
              options={{ yes: 'Present', no: 'Missing' }}
              onChange={(views) => restart({ views })}
            />
            <Choice
              label="Live feed"
              value={host.feedEntry === 'navigateToLiveFeed' ? 'many' : 'one'}
              options={{ many: 'Takes neighbours', one: 'One at a time' }}
              onChange={(feed) => restart({ feed })}
            />
            <Choice
              label="Maker"
              value={host.maker}
              options={{ Simulated: 'Any', vivo: 'vivo' }}
              onChange={(maker) => restart({ maker })}
            />
            {phone && <PaymentApps phone={phone} />}
            <Choice
              label="Size"
              value={size}
              options={{
                long: host.platform === 'ios' ? 'With notch' : 'Long',
                short: 'Short',
                small: 'Small',
              }}
              onChange={(chosen) => {
                // The size is stored here and not passed to restart, which takes no argument this
                // time; the phone then starts again in a frame of the new size.
                setSize(chosen);
                restart();
              }}
            />
            <button
              type="button"
              onClick={() => {
                // Must come before the restart, as it is a call to the phone that is still
                // running.
                phone?.forgetHints();
                restart();
              }}
            >
              Forget hints
            </button>
          </section>
        )}
        <Network onReset={restart} />
        {phone && <Outcomes phone={phone} />}
        <HostEvents phone={phone} />
      </div>
      <Log phone={phone} />
    </>
  );
}
