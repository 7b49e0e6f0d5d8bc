import { Text, View } from 'react-native';
import { Coin } from '../../../ui/Coin';
import { tw } from '../../../ui/tw';
import { CampaignRow, type UserItemProps } from '../shared/CampaignRow';
import { REFERRER } from './constants';

/** A video with what it has earned, or a gifter with what they have spent. */
export function UserItem(props: UserItemProps) {
  const cheers = <Coin amount={props.record.score} iconSize="4" textSize="subHeadSemiBold" />;
  return (
    <CampaignRow
      {...props}
      board="videoCampaign"
      referrer={REFERRER}
      scoreBesideVideo={
        // On a small phone the word wraps, out of sight.
        <View style={tw.style('flex-row flex-wrap items-center shrink h-5 overflow-hidden')}>
          {cheers}
          <Text style={tw.style('caption text-disabled mx-1')}>earned</Text>
        </View>
      }
      score={
        <View style={tw.style('items-end')}>
          {cheers}
          <Text style={tw.style('caption text-disabled')}>{'Spent '}</Text>
        </View>
      }
    />
  );
}
