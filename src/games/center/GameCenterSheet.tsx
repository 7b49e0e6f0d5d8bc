/*
 * Shows the games as tiles in a bottom sheet, two to a row. Which games there are, and their
 * order, comes from the caller; pictures, titles and paths come from a JSON document that is
 * looked up by the game's name. If that document fails, a message and a button that loads it again
 * take the place of the tiles.
 */
import { ScrollView, Text, View } from 'react-native';
import type { LiveGame } from '../../app/componentData';
import { useOrientation } from '../../app/hooks/useOrientation';
import { translate } from '../../app/texts';
import { BottomSheet } from '../../ui/BottomSheet';
import { Button } from '../../ui/Button';
import { RadialGradientBg } from '../../ui/dialogs/RadialGradientBg';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { ImageUrls } from '../../ui/ImageUrls';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { Game, type GameMeta } from './Game';

/**
 * Names have to differ, since a name is both the React key and the key into the document.
 */
export function GameCenterSheet({ games }: { games: LiveGame[] }) {
  // The sheet takes at most half the window and never more than 360: a height of 640 allows 320,
  // and from 720 on it stays at 360.
  const { height, isLandscape } = useOrientation();
  // A game without an entry gets an empty meta below, so its tile shows the plain name and can't
  // be pressed.
  const document = useJsonStore<Record<string, GameMeta | undefined>>(
    JSON_STORE_KEYS.GAME_CENTER_META,
  );
  // The inner view clips its content to the round corners, so the title has to be its sibling to
  // reach beyond the edge. In landscape the title moves inside, and the tiles start lower to make
  // way for it. It takes no touches, so those reach what lies beneath.
  return (
    // The title stands above its edge, as long as there is room.
    <BottomSheet
      style={['h-62 min-h-0 overflow-visible', { maxHeight: Math.min(height / 2, 360) }]}
    >
      <View style={tw.style('flex-1 rounded-t-3xl overflow-hidden')}>
        <SafeAreaViewWrapper>
          <RadialGradientBg gradientBgColor={['#0B3D2E', '#050B09']} style={tw.style('flex-1')}>
            <StyledImage url={ImageUrls.GAME_BAR} accessible={false} style="w-full h-10" />
            {document.error ? (
              <View style={tw.style('flex-1 center-v gap-4 px-6')}>
                <Text style={tw.style('body2 text-white text-center')}>
                  {translate('genericError')}
                </Text>
                <Button
                  text={translate('refresh')}
                  bgColour="surface"
                  textColor="white"
                  onClick={document.reload}
                />
              </View>
            ) : (
              <ScrollView
                contentContainerStyle={tw.style('flex-row flex-wrap pb-4', isLandscape && 'pt-14')}
              >
                {games.map((game, index) => (
                  <Game
                    key={game.name}
                    game={game}
                    meta={document.data?.[game.name] ?? {}}
                    index={index}
                  />
                ))}
              </ScrollView>
            )}
          </RadialGradientBg>
        </SafeAreaViewWrapper>
      </View>
      <View
        pointerEvents="none"
        style={tw.style('absolute w-full items-center', isLandscape ? 'top-0' : '-top-10')}
      >
        <StyledImage url={ImageUrls.GAME_CENTER} accessibilityLabel="Games" style="w-44 h-24" />
      </View>
    </BottomSheet>
  );
}
