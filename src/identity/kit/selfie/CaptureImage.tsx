/*
 * Shows the selfie that the form field holds, or a button to take one. The camera's result goes
 * into the field, and the field's value decides what is drawn, so this component keeps no photo of
 * its own. Once there is a photo, the button moves below it and offers a retake.
 */
import { View } from 'react-native';
import { codeText } from '../../../app/api/refusal';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { Camera, isCancelled } from '../../../app/host/Camera';
import type { FieldProps } from '../../../ui/forms/useForm';
import { ThemedStyledImage } from '../../../ui/themed/ThemedStyledImage';
import { useTailwind } from '../../../ui/themed/useTailwind';
import type { KitServices } from '../KitServices';
import { useTranslation } from '../useTranslation';
import { TakeSelfieButton } from './TakeSelfieButton';

interface CaptureImageProps extends Pick<KitServices, 'ErrorHandler'> {
  imgProps: FieldProps;
}

/** The selfie, or the way to take it. */
export function CaptureImage({ imgProps, ErrorHandler }: CaptureImageProps) {
  const { value, onChangeText, isSubmitting } = imgProps;
  const tw = useTailwind();
  const { translate } = useTranslation();

  const addImage = useOneAtATime(async () => {
    try {
      // The field changes only after the camera has delivered, so a retake that fails or is
      // cancelled leaves the earlier selfie in place.
      onChangeText(await Camera.openCamera('SELFIE', false, true));
    } catch (error) {
      // Closing the camera is the user's choice and isn't reported.
      if (isCancelled(error)) return;
      ErrorHandler.reportStringError('Error in clicking image', codeText(error));
    }
  });

  const button = (text: string) => (
    <TakeSelfieButton text={translate(text)} isSubmitting={isSubmitting} addImage={addImage} />
  );
  return (
    <>
      <View style={tw.style('flex-1 min-h-56 max-h-96 p-3 rounded-lg bg-surface')}>
        <View style={tw.style('flex-1 center-v rounded-lg border border-dashed border-disabled')}>
          {value ? (
            <ThemedStyledImage url={value} resizeMode="contain" style="w-full h-full" />
          ) : (
            button('take_selfie')
          )}
        </View>
      </View>
      {!!value && button('retake')}
    </>
  );
}
