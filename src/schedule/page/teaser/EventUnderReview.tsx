import { Text } from 'react-native';
import { tw } from '../../../ui/tw';

interface EventUnderReviewProps {
  text: string;
  /** Classes, as the next one. */
  bgColor?: string;
  textColor?: string;
}

/** A notice at the lower edge of the cover. */
export const EventUnderReview = ({
  text,
  bgColor = 'bg-secondary',
  textColor = 'text-white',
}: EventUnderReviewProps) => (
  <Text style={tw.style('subHeadBold text-center px-4 py-1 -mt-2.5', bgColor, textColor)}>
    {text}
  </Text>
);
