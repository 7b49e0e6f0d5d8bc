import { Coin } from '../../../ui/Coin';
import { CampaignRow, type UserItemProps } from '../shared/CampaignRow';

/** One of the campaign's gifters. The viewer's own row is yellow, and written in black. */
export function UserItem({ referrer, ...props }: UserItemProps & { referrer: string }) {
  const textColor = props.isCurrentUser ? 'black' : 'primary';
  return (
    <CampaignRow
      {...props}
      board="giftingCampaign"
      referrer={referrer}
      profileWait={500}
      textColor={textColor}
      score={<Coin amount={props.record.score} iconSize="4" textColor={textColor} />}
    />
  );
}
