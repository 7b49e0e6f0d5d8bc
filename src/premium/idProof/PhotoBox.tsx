/*
 * Renders the photo row of the ID form purely from the proof; a press on it calls onPress, with or
 * without a photo. Caption and border follow the state: with no address and step none it reads
 * Upload, with an address Upload Again, and after a failure Upload Again inside an error border,
 * even if no photo has arrived. An empty idUrl falls back to the placeholder, which is fitted in
 * whole instead of cropped.
 */
import { Pressable, Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { hasTakenPhoto, type IdProof } from './idProof';

interface PhotoBoxProps {
  proof: IdProof;
  onPress: () => void;
}

/** The photo of the document's front, or the way to take it. */
export const PhotoBox = ({ proof, onPress }: PhotoBoxProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={tw.style(
      'flex-row items-center gap-4 p-3 rounded-lg border',
      proof.upload.step === 'failed' ? 'border-error' : 'border-darkGrayBlue',
    )}
  >
    <StyledImage
      url={proof.idUrl || ImageUrls.ID_PLACEHOLDER}
      resizeMode={proof.idUrl ? 'cover' : 'contain'}
      style="w-24 h-16 rounded-md"
      accessible={false}
    />
    <View style={tw.style('shrink gap-2')}>
      <Text style={tw.style('body2Bold text-white')}>{`${proof.choices.idType}: Front`}</Text>
      <View style={tw.style('flex-row items-center gap-2')}>
        <Icon iconUrl={ImageUrls.UPLOAD_ICON} iconSize="4" />
        <Text style={tw.style('subHeadBold text-linkBlue')}>
          {hasTakenPhoto(proof) ? 'Upload Again' : 'Upload'}
        </Text>
      </View>
    </View>
  </Pressable>
);
