/*
 * Shows the photo of a PAN card with a button to remove it, or, without a photo, the button that
 * opens the camera. The form owns the value: a new path goes out through `onChangeText`, and an
 * empty string removes the photo and brings the camera button back. Errors of the field appear
 * under the frame, while a failing camera goes to the `ErrorHandler` only.
 */
import { Pressable, Text, View } from 'react-native';
import { codeText } from '../../../app/api/refusal';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { Camera, isCancelled } from '../../../app/host/Camera';
import type { FieldProps } from '../../../ui/forms/useForm';
import { ImageUrls } from '../../../ui/ImageUrls';
import { useTapShield } from '../../../ui/modals/ModalTapShield';
import { ThemedIcon } from '../../../ui/themed/ThemedIcon';
import { ThemedStyledImage } from '../../../ui/themed/ThemedStyledImage';
import { useTheme } from '../../../ui/themed/ThemeProvider';
import { useTailwind } from '../../../ui/themed/useTailwind';
import type { KitServices } from '../KitServices';
import { useTranslation } from '../useTranslation';

interface PanCardProps extends FieldProps, Pick<KitServices, 'ErrorHandler'> {
  guardian: boolean;
}

/** The photo of the card, or the way to take it. */
export function PanCard({
  value,
  onChangeText,
  fieldError,
  fieldTouched,
  fieldSubmitError,
  isSubmitting,
  guardian,
  ErrorHandler,
}: PanCardProps) {
  const tw = useTailwind();
  const { translate } = useTranslation();
  const isLight = useTheme() === 'light';
  // Under the button that removes the photo is the one that opens the camera.
  useTapShield(!!value);
  // An error from submitting is shown at once. The form's own check has to wait until the field
  // has been touched, so an untouched form shows no complaint.
  const message = fieldSubmitError || (fieldTouched && fieldError);

  // Further taps are ignored while the camera is being opened, so two quick ones open it once.
  const takePhoto = useOneAtATime(async () => {
    try {
      const path = await Camera.openCamera('PAN_CARD', false, false);
      // Without a path the field keeps the value it had.
      if (path) onChangeText(path);
    } catch (error) {
      // Closing the camera without a photo is no failure, so it ends here without a report.
      if (isCancelled(error)) return;
      ErrorHandler.reportStringError('Error in adding PAN Card image', codeText(error));
    }
  });

  // Both buttons are disabled during a submit, so the photo can't be exchanged while it is being
  // sent. `hitSlop` widens the small close icon's touch area by 12 on each side. The message is
  // drawn through a condition with null because it may be an empty string, and React Native
  // accepts no bare string outside a Text.
  return (
    <View style={tw.style('flex-row')}>
      <ThemedIcon
        iconUrl={ImageUrls.CREDIT_CARD}
        rightMargin="4"
        tintColor={tw.color('iconTintColor')}
      />
      <View style={tw.style('flex-1')}>
        <View style={tw.style('h-44 rounded-lg border border-dashed border-disabled')}>
          {value ? (
            <>
              <ThemedStyledImage url={value} resizeMode="contain" style="flex-1 m-2" />
              <ThemedIcon
                iconUrl={ImageUrls.CLOSE}
                iconSize="3"
                tintColor={tw.color('iconTintColor')}
                accessibilityLabel={translate('close')}
                onPress={() => onChangeText('')}
                disabled={isSubmitting}
                hitSlop={12}
                wrapperStyle={tw.style('absolute top-2 right-2 p-2 rounded-full bg-surface')}
              />
            </>
          ) : (
            <Pressable
              accessibilityRole="button"
              disabled={isSubmitting}
              onPress={() => takePhoto()}
              style={tw.style('flex-1 center-v gap-1 p-2')}
            >
              <ThemedIcon
                iconUrl={ImageUrls.IMAGE_PLACEHOLDER}
                iconSize="10"
                tintColor={tw.color('iconTintColor')}
              />
              <Text style={tw.style('body2Bold text-center')}>{translate('upload_image')}</Text>
              <Text style={tw.style('subHead text-disabled text-center')}>
                {translate('front_side_pan')}
              </Text>
              {guardian && (
                <Text style={tw.style('subHead text-disabled text-center')}>
                  {translate('guardian_pan_card')}
                </Text>
              )}
            </Pressable>
          )}
        </View>
        {message ? (
          <Text style={tw.style('caption text-error mt-1', isLight && 'text-right')}>
            {message}
          </Text>
        ) : null}
      </View>
    </View>
  );
}
