/*
 * Fills a gifter list that has no rows with a picture, a sentence and, for those who can give, a
 * button to the gift tray. The battle's data picks the picture and the wording, and `isHost` picks
 * whom the wording speaks to.
 */
import { Text, View } from 'react-native';
import { useBattleData } from '../../app/hooks/useBattleData';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { StartGiftingButton } from './StartGiftingButton';

interface EmptyScreenProps {
  isHost: boolean;
  /** Whose side of a creator battle is shown. */
  battleHostId?: string;
}

const TEXTS = {
  battle: {
    host: 'Battle has no active participants.',
    viewer: 'Send gifts to participate in the battle and get featured.',
  },
  board: {
    host: 'Your top gifters will be shown here',
    viewer: 'Send gifts and be the top gifters on the leaderboard',
  },
};

/** Nobody has given anything yet. */
export function EmptyScreen({ isHost, battleHostId }: EmptyScreenProps) {
  // The sentence needs a `battleType`; without one only the picture and perhaps the button are
  // drawn.
  const { battleType, isGifterBattle, isCreatorBattle, creatorBattleHostId } = useBattleData();
  // A host in a gifter battle reads `battle.host`. A viewer in a creator battle reads
  // `board.viewer`, since only gifter battles have wording of their own.
  const text = TEXTS[isGifterBattle ? 'battle' : 'board'][isHost ? 'host' : 'viewer'];
  // The opponent is in a live stream of their own, where gifts from here don't go.
  const canGift = !isHost && (!isCreatorBattle || battleHostId === creatorBattleHostId);

  return (
    <View style={tw.style('flex-1 center-v px-6 py-2')}>
      <StyledImage
        url={
          isGifterBattle
            ? ImageUrls.LEADERBOARD_EMPTY_STATE_CREATOR_BATTLE
            : ImageUrls.LEADERBOARD_EMPTY_STATE
        }
        style="w-24 h-24"
      />
      {battleType && <Text style={tw.style('subHead text-disabled text-center mt-4')}>{text}</Text>}
      {canGift && <StartGiftingButton marginTop referral="leaderboard_empty_screen" />}
    </View>
  );
}
