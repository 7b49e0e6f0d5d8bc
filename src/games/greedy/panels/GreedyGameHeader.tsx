/*
 * Draws the row with the title and the controls, and below it up to three figures: total earnings,
 * today's earnings and the balance. Opening and closing are left to the caller's callbacks, while
 * texts come from the document and amounts from the game's store. Each figure's component
 * subscribes to just the values it needs, so the title row isn't drawn again when an amount
 * changes.
 */
import { Text, View } from 'react-native';
import { translate } from '../../../app/texts';
import { Coin } from '../../../ui/Coin';
import { Icon, type IconProps } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';
import { isSoundAvailable } from '../../sounds/gameSounds';
import { MuteIcon } from '../../sounds/MuteIcon';
import { useGreedyBalance } from '../balance';
import { useGreedyDocument } from '../document';
import { useGreedyGameStore, useShowing } from '../showing';
import { useGreedyGameTrackingEvent } from '../tracking';

interface GreedyGameHeaderProps {
  onClose: () => void;
  openFaq: () => void;
  openLeaderboard: () => void;
}

/** Title and controls, and what the player has and has won. */
export function GreedyGameHeader({ onClose, openFaq, openLeaderboard }: GreedyGameHeaderProps) {
  const { titleHeading } = useGreedyDocument().document;
  const { sounds } = useShowing();
  const { trackUserAction } = useGreedyGameTrackingEvent();
  return (
    <View style={tw.style('px-4 pt-3 gap-2')}>
      <View style={tw.style('flex-row items-center gap-2')}>
        {/* The ends are equally wide, so that the title stands in the middle, as long as it is short. */}
        <View style={tw.style('flex-1 min-w-6 flex-row')}>
          <Control
            iconUrl={ImageUrls.CLOSE}
            accessibilityLabel={translate('close')}
            onPress={() => {
              // Tracked first, so that the event is on its way before onClose can take the header
              // down.
              trackUserAction('close');
              onClose();
            }}
          />
        </View>
        <Text numberOfLines={1} style={tw.style('body1 text-white text-center shrink')}>
          {titleHeading}
        </Text>
        <View style={tw.style('flex-1 min-w-24 flex-row items-center justify-end gap-3')}>
          <Control
            iconUrl={ImageUrls.TROPHY}
            iconSize="5.5"
            accessibilityLabel="Leaderboard"
            onPress={openLeaderboard}
          />
          {isSoundAvailable && <MuteIcon sounds={sounds} onChange={trackUserAction} />}
          <Control
            iconUrl={ImageUrls.FAQ_ICON}
            accessibilityLabel="How to play"
            onPress={() => {
              trackUserAction('howToPlay');
              openFaq();
            }}
          />
        </View>
      </View>
      <Earnings />
    </View>
  );
}

/**
 * The hitSlop comes after the spread, so it wins over one in the props. On the right the icons
 * stand 12 apart (gap-3), and 6 from each neighbour fills that gap without the touch areas
 * overlapping.
 */
const Control = (props: IconProps) => (
  <Icon {...props} hitSlop={{ top: 12, bottom: 12, left: 6, right: 6 }} />
);

/**
 * Today's figure is left out when it is 0 or missing, and the other two then share the row in
 * halves. The total is passed on even while there is no game state, so its place is kept.
 */
function Earnings() {
  const { totalHeading, todayHeading } = useGreedyDocument().document;
  const total = useGreedyGameStore(({ gameState }) => gameState?.totalEarnings);
  const today = useGreedyGameStore(({ gameState }) => gameState?.todaysEarnings);
  return (
    <View style={tw.style('flex-row justify-between gap-2')}>
      <Figure amount={total} caption={totalHeading} align="start" />
      {today ? <Figure amount={today} caption={todayHeading} align="center" /> : null}
      <Balance />
    </View>
  );
}

/** The one figure that changes with every bid. */
function Balance() {
  // The balance is read in a component of its own, so that a bid doesn't draw the two earnings
  // again.
  const { balanceHeading } = useGreedyDocument().document;
  return <Figure amount={useGreedyBalance()} caption={balanceHeading} align="end" />;
}

interface FigureProps {
  amount?: number;
  caption: string;
  align: 'start' | 'center' | 'end';
}

/**
 * The text classes have no start or end here, so the sides are looked up. A new value for align
 * needs an entry in this table and must also make a valid items- class.
 */
const TEXT_SIDES = { start: 'text-left', center: 'text-center', end: 'text-right' };

/**
 * The same align places the column's content and the lines of the caption: end gives items-end and
 * text-right. Without the second, a caption that wraps would have its lines set to the left within
 * its box.
 */
const Figure = ({ amount, caption, align }: FigureProps) => (
  <View style={tw.style(`flex-1 items-${align}`)}>
    <Coin amount={amount} iconSize="4" textColor="white" />
    <Text style={tw.style(`caption text-white opacity-50 ${TEXT_SIDES[align]}`)}>{caption}</Text>
  </View>
);
