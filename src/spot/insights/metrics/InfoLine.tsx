/*
 * Draws the news below the figures. A rise gets an icon and a green figure, and other news is one
 * grey text.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';
import { infoLine } from '../infoLine';

/** What the figures come to, in one sentence. */
export function InfoLine({ info }: { info: string }) {
  // The blank after the figure is lost in the split, so it is added again when drawing.
  const { rise, text } = infoLine(info);
  return (
    <View style={tw.style('flex-row items-center gap-2 px-4 py-3 bg-surface')}>
      {rise && <Icon iconUrl={ImageUrls.INCREASE} iconSize="5" />}
      <Text style={tw.style('subHead shrink', rise ? 'text-white' : 'text-disabled')}>
        {rise && <Text style={tw.style('subHeadBold text-streakGreen')}>{`${rise} `}</Text>}
        {text}
      </Text>
    </View>
  );
}
