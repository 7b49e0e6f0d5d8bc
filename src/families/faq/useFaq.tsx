import { type ReactNode, useState } from 'react';
import { useBackCloses } from '../../app/router/useBackCloses';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { FamilyFaq } from './FamilyFaq';

interface FamilyFaqParts {
  faqIcon: ReactNode;
  /** Lies over the screen while it is open. */
  faqSection: ReactNode;
}

/** The questions about families: an icon that opens them, and the page itself. */
export function useFaq({ tintColor }: { tintColor?: string } = {}): FamilyFaqParts {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  useBackCloses(isOpen, close);
  useTapShield(isOpen);

  return {
    faqIcon: (
      <Icon
        iconUrl={ImageUrls.FAQ_ICON}
        tintColor={tintColor}
        accessibilityLabel="FAQ"
        hitSlop={12}
        onPress={() => setIsOpen(true)}
      />
    ),
    faqSection: isOpen && <FamilyFaq closeFaq={close} />,
  };
}
