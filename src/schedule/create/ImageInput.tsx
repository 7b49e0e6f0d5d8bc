/*
 * Shows the form's cover and lets a press replace it. Where the host is Android and has a cropping
 * camera, the press opens a sheet offering camera or gallery; elsewhere it opens the plain camera
 * directly. Either way the new picture's path goes to `onChangeText` and comes back as `value`, so
 * the form alone holds it.
 */
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { isAndroid } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Camera } from '../../app/host/Camera';
import { cropCameraAvailable } from '../../app/host/capabilities';
import { translate } from '../../app/texts';
import type { FieldProps } from '../../ui/forms/useForm';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { ImageSelectionModal } from './ImageSelectionModal';

/**
 * Just what a picture needs of a form field; the form may spread in more.
 */
type ImageInputProps = Pick<FieldProps, 'value' | 'onChangeText' | 'isSubmitting'>;

/** The cover, and the way to another one. */
export function ImageInput({ value, onChangeText, isSubmitting }: ImageInputProps) {
  const [isChangeCoverModalOpen, setChangeCoverModalOpen] = useState(false);

  const changeCover = useOneAtATime(async () => {
    // Both have to hold: an iPhone gets the plain camera whatever the flag says. The rest of the
    // change is then up to `ImageSelectionModal`, so nothing is awaited here.
    if (isAndroid && cropCameraAvailable) {
      setChangeCoverModalOpen(true);
      return;
    }
    try {
      const path = await Camera.openCamera('REACT NATIVE CHANGE COVER', false, false);
      // Whoever takes no picture keeps the one that was there.
      if (path) onChangeText(path);
    } catch (error) {
      // The cover stays as it was, and the press can simply be repeated.
      ErrorHandler.reportStringError('Error in change cover', error);
    }
  });

  return (
    <>
      <Pressable
        accessibilityRole="button"
        testID="change-cover"
        disabled={isSubmitting}
        onPress={() => changeCover()}
        style={tw.style('self-center items-center gap-2')}
      >
        <View style={tw.style('w-24 h-32 rounded-lg border border-surface overflow-hidden')}>
          {!!value && (
            <StyledImage url={value} resizeMode="contain" style="flex-1" accessible={false} />
          )}
        </View>
        <Text style={tw.style('body2Bold')}>{translate('changeCover')}</Text>
      </Pressable>
      <ImageSelectionModal
        {...{ isChangeCoverModalOpen, setChangeCoverModalOpen, value, onChangeText }}
      />
    </>
  );
}
