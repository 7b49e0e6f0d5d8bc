/*
 * Builds the card from two sources: the game's result, and a look chosen by the caller that brings
 * colours, texts and an image. The upper part tells the player's own outcome, the lower one shows
 * the heading and the winners, or a picture if there are none. Nothing is stored here, and a
 * missing part of the result is left out or replaced, so the card can be drawn before there is a
 * result.
 */
import { Text, View } from 'react-native';
import { Coin } from '../../../ui/Coin';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { type ResultLook, useGreedyDocument } from '../document';
import type { GameResultRecord, GameWinner } from '../types';
import {
  ResultBgBottomLinearGradient,
  ResultBgLinearGradient,
  ResultHeadingLinearGradient,
} from './plates';
import { WinnerUserItem } from './WinnerUserItem';

interface ResultCardProps {
  /**
   * Null while the store holds no result; the card then shows the look's own texts and no winners.
   */
  result: GameResultRecord | null;
  look: ResultLook;
}

/** What has won, what that means for the player, and who has won most. */
export function ResultCard({ result, look }: ResultCardProps) {
  // Any link of this chain may be missing, and then the round icon above the card is left out.
  const itemIcon = result?.currentGame?.item?.itemIcon;
  return (
    <ResultBgLinearGradient colors={look.upperBgColor}>
      <StyledImage
        url={ImageUrls.GREEDY_RESULT_BG_TOP}
        accessible={false}
        style="absolute -top-11 w-56 h-[46px]"
      />
      {itemIcon ? (
        <StyledImage
          url={itemIcon}
          accessible={false}
          style="absolute -top-14 w-16 h-16 border-2 border-white rounded-full bg-darkPurpleBg"
        />
      ) : null}
      <Outcome own={result?.selfRank ?? {}} look={look} />
      <ResultBgBottomLinearGradient colors={look.bottomBgColor}>
        <ResultHeadingLinearGradient colors={look.headingBgColor}>
          <Text numberOfLines={1} style={tw.style('captionBold text-white my-auto px-2')}>
            {result?.winnersData?.text}
          </Text>
        </ResultHeadingLinearGradient>
        <Winners winners={result?.winnersData?.winners ?? []} look={look} />
      </ResultBgBottomLinearGradient>
    </ResultBgLinearGradient>
  );
}

interface OutcomeProps {
  /**
   * An empty object for someone without a rank: neither status matches, so the look's texts stand
   * alone.
   */
  own: NonNullable<GameResultRecord['selfRank']>;
  look: ResultLook;
}

function Outcome({ own, look }: OutcomeProps) {
  const { heading, smallHeading, image } = look;
  // The server's reason counts for a failure only. With status FAILURE and the message "Too late"
  // that is shown; without a message, or with another status, the look's subheading is.
  const subheading = (own.status === 'FAILURE' && own.message) || look.subheading;
  const text = 'text-white text-center';
  return (
    <View style={tw.style('flex-1 items-center justify-center pt-3', image ? 'w-50' : 'w-66')}>
      {image ? (
        <>
          <StyledImage url={image} accessible={false} style={[SIDE, '-left-10']} />
          <StyledImage
            url={image}
            accessible={false}
            style={[SIDE, '-right-10', { transform: [{ scaleX: -1 }] }]}
          />
        </>
      ) : null}
      {heading ? <Text style={tw.style('heading', text)}>{heading}</Text> : null}
      {smallHeading ? <Text style={tw.style('body2Bold', text)}>{smallHeading}</Text> : null}
      {subheading ? (
        <Text numberOfLines={3} style={tw.style('subHeadSemiBold', text, image && 'px-9')}>
          {subheading}
        </Text>
      ) : null}
      {own.status === 'WINNER' && (
        <Coin amount={own.inFlowCurrencyWon} iconSize="6" textSize="heading" textColor="white" />
      )}
    </View>
  );
}

/**
 * Shared by both side images; the right one is the same picture mirrored by `scaleX: -1`. Declared
 * below its use, which works because `Outcome` reads it when rendering, after the module has
 * loaded.
 */
const SIDE = 'absolute bottom-0 w-[78px] h-[78px]';

interface WinnersProps {
  /** Best first. */
  winners: GameWinner[];
  look: ResultLook;
}

function Winners({ winners, look }: WinnersProps) {
  // Read before the early return, since hooks must run in the same order on each render.
  const { noWinnerImage } = useGreedyDocument().document;
  if (winners.length === 0) {
    return noWinnerImage ? (
      <StyledImage url={noWinnerImage} accessible={false} style="w-28 h-28 mt-auto mb-4" />
    ) : null;
  }
  // Three places are laid out however many winners there are. With a single one, indexes 1 and 2
  // are undefined and become free places under the keys "free-1" and "free-2", which keeps the
  // winner in the middle. The order relies on the list being sorted; the items themselves go by
  // `position`.
  return (
    <View style={tw.style('w-full flex-row items-end mt-auto mb-2')}>
      {/* The best one stands in the middle. */}
      {[1, 0, 2].map((place) => (
        <WinnerUserItem
          key={winners[place]?.userId ?? `free-${place}`}
          winnerUser={winners[place]}
          winnerTagColor={look.winnerTagColor}
          winnerBorderColor={look.winnerBorderColor}
        />
      ))}
    </View>
  );
}
