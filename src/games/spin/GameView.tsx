/*
 * Draws the spin wheel's screen from wheel.state: the background and header, then the wheel or its
 * result, and over them an animation, the farewell question or the FAQ. Which of the last two is
 * open is kept in the wheel's state as its layer, so the header and the dialogs change it through
 * wheel.cover and hold nothing themselves.
 */
import { ScrollView, View } from 'react-native';
import { useBackHandler } from '../../app/router/useBackHandler';
import { translate } from '../../app/texts';
import { CustomDialog } from '../../ui/dialogs/CustomDialog';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { GameSounds } from '../sounds/gameSounds';
import { useSpinWheelDocument } from './document';
import { Header } from './Header';
import { overlayOf, viewOf } from './phases';
import { Result } from './result/Result';
import { ScaleInOutAnimation } from './result/ScaleInOutAnimation';
import { SpinWheelFaq } from './SpinWheelFaq';
import type { SpinWheel } from './useSpinWheel';
import { Wheel } from './wheel/Wheel';

interface GameViewProps {
  wheel: SpinWheel;
  sounds: GameSounds;
  /**
   * Runs when the header's back control is pressed. Quit in the farewell dialog doesn't pass
   * through it, but leaves by closeOrBack.
   */
  handleExit: () => void;
}

/** The wheel or what it has brought, and all that may lie over them. */
export function GameView({ wheel, sounds, handleExit }: GameViewProps) {
  const { game, currResult, layer } = wheel.state;
  const { look } = useSpinWheelDocument();
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  // Serves as both the key and the kind of the animation, so a change from one overlay to another
  // mounts a new animation instead of continuing the old one.
  const overlay = overlayOf(wheel.state);
  // Takes away whichever layer is open; the dialog and the FAQ share it.
  const stay = () => wheel.cover(null);

  // The result's key joins the game and its phase, so a new phase mounts it afresh. The wheel's
  // key is the game alone: it lives through phase changes, and starts anew with the next game.
  // Without a game the wheel is drawn, too.
  return (
    <View style={tw.style('flex-1')}>
      <StyledImage
        accessible={false}
        url={look.background || ImageUrls.SPIN_BACKGROUND}
        resizeMode="cover"
        style="absolute inset-0"
      />
      <Header
        gameId={game?.gameId}
        sounds={sounds}
        handleExit={handleExit}
        openFaq={() => wheel.cover('faq')}
      />
      {/* A phone on its side is too short for the wheel. */}
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={tw.style('grow items-center justify-between')}
      >
        {game && viewOf(wheel.state) === 'result' ? (
          <Result key={`${game.gameId}${game.phaseStatus}`} wheel={wheel} data={game} />
        ) : (
          <Wheel key={game?.gameId} wheel={wheel} sounds={sounds} />
        )}
      </ScrollView>
      {overlay && (
        <ScaleInOutAnimation
          key={overlay}
          animationType={overlay}
          image={currResult ? currResult.itemMeta?.resultConfetti : look.timesOutImage}
          sounds={sounds}
          onWinAnimationComplete={wheel.onWinAnimationComplete}
        />
      )}
      <CustomDialog
        visible={layer === 'farewell'}
        setVisible={stay}
        title="Leaving without Rewards?"
        description="Rewards will expire if time runs out. Are you sure you want to quit?"
        buttons={[
          { title: translate('cancel'), onPress: stay },
          {
            title: 'Quit',
            titleStyle: 'text-red',
            onPress() {
              // The dialog's visibility follows the layer and not the press, so the layer is
              // cleared before leaving.
              stay();
              closeOrBack();
            },
          },
        ]}
      />
      {layer === 'faq' && <SpinWheelFaq onClose={stay} />}
    </View>
  );
}
