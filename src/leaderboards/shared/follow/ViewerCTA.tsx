import { Button } from '../../../ui/Button';

interface ViewerCTAProps {
  isFollowing: boolean;
  onPress: () => void;
}

/** Follows, or unfollows again, as its owner does it. */
export const ViewerCTA = ({ isFollowing, onPress }: ViewerCTAProps) => (
  <Button
    bgColour="transparent"
    onClick={onPress}
    {...(isFollowing
      ? { text: 'Following', textColor: 'disabled', textSize: 'caption' }
      : { text: 'Follow', textColor: 'yellow', textSize: 'subHeadBold' })}
  />
);
