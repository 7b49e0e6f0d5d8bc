/*
 * Shows the content it is given in a modal panel with a CONTINUE button below it. It keeps no
 * state: the parent decides with visible and has to react to onClose, or the sheet stays open.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Button } from '../../ui/Button';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { tw } from '../../ui/tw';

interface ContinueSheetProps {
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** Something to look at or to choose from. Its button only closes it. */
export function ContinueSheet({ visible, onClose, children }: ContinueSheetProps) {
  // The button stands outside the ScrollView, so it doesn't scroll away with a long list; grow-0
  // keeps a short one from stretching the panel.
  return (
    <ModalWrapper visible={visible} closeModal={onClose}>
      <ModalPanel style="p-4 gap-4">
        <ScrollView
          alwaysBounceVertical={false}
          style={tw.style('grow-0')}
          contentContainerStyle={tw.style('gap-3')}
        >
          {children}
        </ScrollView>
        <Button
          text="CONTINUE"
          textSize="body1"
          bgColour="darkBlue"
          textColor="white"
          onClick={onClose}
          containerStyle="h-12 rounded-lg"
        />
      </ModalPanel>
    </ModalWrapper>
  );
}
