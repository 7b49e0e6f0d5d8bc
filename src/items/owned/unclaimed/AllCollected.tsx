/*
 * Tells the user in a modal that all rewards are collected. The parent decides when it is mounted
 * and must unmount it in onClose.
 */
import { Pressable, Text, View } from 'react-native';
import { translate } from '../../../app/texts';
import { ModalPanel } from '../../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../../ui/modals/ModalWrapper';
import { tw } from '../../../ui/tw';

export function AllCollected({ onClose }: { onClose: () => void }) {
  // The modal is visible for as long as it is mounted, since it holds no open state of its own.
  // The wrapper's closeModal and the button share one callback, so both ways out end alike.
  return (
    <ModalWrapper visible useView closeModal={onClose}>
      <ModalPanel style="items-center">
        <Text style={tw.style('heading text-white mt-6')}>Yayy!!</Text>
        <Text style={tw.style('body2light text-white mt-2 mb-6 px-4 text-center')}>
          You have collected all rewards
        </Text>
        <View style={tw.style('self-stretch h-px bg-darkGrayBlue')} />
        <Pressable
          accessibilityRole="button"
          onPress={onClose}
          style={tw.style('self-stretch py-4')}
        >
          <Text style={tw.style('body2Bold text-white text-center')}>{translate('close')}</Text>
        </Pressable>
      </ModalPanel>
    </ModalWrapper>
  );
}
