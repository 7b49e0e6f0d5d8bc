import { useEffect } from 'react';
import { screenHeight } from '../../app/device';
import { useBackHandler } from '../../app/router/useBackHandler';
import { CustomEmptyScreen } from '../../ui/CustomEmptyScreen';
import { Header } from '../../ui/Header';
import { ScreenWrapper } from '../../ui/shells/ScreenWrapper';
import { useSpinWheelDocument } from './document';
import { GameView } from './GameView';
import { exitStep, viewOf } from './phases';
import { useDroppedPack } from './result/useDroppedPack';
import { useSpinWheel } from './useSpinWheel';
import { useSpinWheelEvents } from './useSpinWheelEvents';
import { useSpinWheelSounds } from './useSpinWheelSounds';

/** What the game needs. For its sake the sheet covers more of a short phone. */
const CONTENT_HEIGHT = 480;
const SHEET_HEIGHT = Math.max(
  (screenHeight * 4) / 6.3,
  Math.min(CONTENT_HEIGHT, screenHeight * 0.85),
);

/** A wheel that may be spun once in each window of time. */
export function Spinwheel() {
  const wheel = useSpinWheel();
  const sounds = useSpinWheelSounds();
  const document = useSpinWheelDocument();
  const send = useSpinWheelEvents();
  useDroppedPack();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each showing
  useEffect(() => send('Enter Spinwheel'), []);

  const hasDocument = !document.loading && !document.error;
  function handleExit() {
    // Without the document nothing shows that could be closed, or that could ask.
    switch (hasDocument ? exitStep(wheel.state) : 'leave') {
      case 'close the FAQ':
        wheel.cover(null);
        break;
      case 'ask':
        wheel.cover('farewell');
        break;
      case 'leave':
        closeOrBack();
    }
    return true;
  }
  const { closeOrBack } = useBackHandler({ onBackPressed: handleExit });

  const view = viewOf(wheel.state);
  function refresh() {
    if (document.error) document.reload();
    if (view === 'error') wheel.fetchGameState();
  }

  return (
    <ScreenWrapper
      loading={view === 'loading' || document.loading}
      error={view === 'error' || document.error}
      onRefresh={refresh}
      btmSheetStyle={{ height: SHEET_HEIGHT }}
      wrapperProps={{ handleEmptyArea: handleExit }}
    >
      {view === 'empty' ? (
        <>
          <Header registerBackHandler={false} handleBackButton={closeOrBack} />
          <CustomEmptyScreen onRefresh={wheel.fetchGameState} />
        </>
      ) : (
        <GameView wheel={wheel} sounds={sounds} handleExit={handleExit} />
      )}
    </ScreenWrapper>
  );
}
