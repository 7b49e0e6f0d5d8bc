/*
 * Turns a plan's price entries into ordered rows inside a modal panel, the last row styled as the
 * total. The sheet holds no state and shows as soon as it is rendered, so the caller opens and
 * closes it by mounting it. Closing the modal and pressing the title row both end in
 * togglePriceBreakup, while the line below the rows hands its press to handleLinkClick.
 */
import { ScrollView, Text, TouchableOpacity } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { ModalPanel } from '../../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../../ui/modals/ModalWrapper';
import { tw } from '../../../ui/tw';
import type { PriceBreakup } from '../../types';
import { PriceRow } from './PriceRow';

interface PriceBreakupSheetProps {
  priceBreakup?: PriceBreakup;
  isBlue: boolean;
  togglePriceBreakup: () => void;
  /** Opens the terms. */
  handleLinkClick: () => void;
}

/** What a plan's price is made up of. Lies over the page, and ends where the footer begins. */
export function PriceBreakupSheet({
  priceBreakup,
  isBlue,
  togglePriceBreakup,
  handleLinkClick,
}: PriceBreakupSheetProps) {
  // Entries with no order or with order 0 drop out, and a missing priceBreakup leaves no rows. The
  // sort is stable, so entries that share an order follow the object's keys: 3, 2, 2, 1 becomes 1,
  // 2, 2, 3. The last one left is drawn as the total, so the total has to carry the highest order.
  const entries = Object.entries(priceBreakup ?? {})
    .filter(([, entry]) => entry.order)
    .sort(([, one], [, other]) => (one.order ?? 0) - (other.order ?? 0));

  return (
    <ModalWrapper visible useView closeModal={togglePriceBreakup}>
      <ModalPanel>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={tw.style('pb-4')}>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={togglePriceBreakup}
            style={tw.style('between-h px-5 py-4')}
          >
            <Text style={tw.style('body1 text-white shrink')}>Total Price Breakups</Text>
            <Icon iconUrl={ImageUrls.DOWN_ARROW} iconSize="5" />
          </TouchableOpacity>
          {entries.map(([name, entry], place) => (
            <PriceRow key={name} {...entry} isTotal={place === entries.length - 1} />
          ))}
          <TouchableOpacity accessibilityRole="link" onPress={handleLinkClick}>
            <Text style={tw.style('captionLight text-disabled px-5 pt-3')}>
              By subscribing to Zubi {isBlue ? 'Blue' : 'Plus'} service, you agree to our{' '}
              <Text style={tw.style('captionBold text-disabled underline')}>
                Terms and Conditions
              </Text>
            </Text>
          </TouchableOpacity>
        </ScrollView>
      </ModalPanel>
    </ModalWrapper>
  );
}
