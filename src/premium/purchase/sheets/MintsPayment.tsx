import { ScrollView, Text, View } from 'react-native';
import { Button } from '../../../ui/Button';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { ModalPanel } from '../../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../../ui/modals/ModalWrapper';
import { tw } from '../../../ui/tw';
import { PAYMENT_OPTIONS, type PaymentOption } from '../../constants';
import { BottomSheetList } from './BottomSheetList';

interface MintsPaymentProps {
  paymentOption: PaymentOption;
  handleSelect: (option: PaymentOption) => void;
  /** Rupees. */
  finalPriceForUser: number;
  /** A purchase has begun. */
  loading: boolean;
  handleCtaClick: () => void;
  /** Without it the sheet stays until it is known what has become of the mints. */
  onClose?: () => void;
}

/** Money or mints. */
export function MintsPayment({
  paymentOption,
  handleSelect,
  finalPriceForUser,
  loading,
  handleCtaClick,
  onClose,
}: MintsPaymentProps) {
  return (
    <ModalWrapper
      visible
      useView
      closeModal={onClose}
      // Not only when it has slid out: until then the purchase could still go on.
      onLeave={onClose}
    >
      <ModalPanel>
        {/* Hidden it still keeps the sheet as high as it was. */}
        <ScrollView
          aria-hidden={loading}
          alwaysBounceVertical={false}
          contentContainerStyle={tw.style('gap-4 px-4 pt-6 pb-4')}
        >
          <View>
            <Text style={tw.style('title text-white')}>Choose payment</Text>
            <Text style={tw.style('subHead text-disabled')}>
              Choose your payment type to continue
            </Text>
          </View>
          <View accessibilityRole="radiogroup" style={tw.style('gap-3')}>
            {PAYMENT_OPTIONS.map((option) => (
              <BottomSheetList
                key={option.name}
                option={option}
                selectedOption={paymentOption}
                onSelect={handleSelect}
                finalPriceForUser={finalPriceForUser}
              />
            ))}
          </View>
          <Button
            text="CONTINUE"
            bgColour="darkBlue"
            textColor="white"
            textSize="body2Bold"
            containerStyle="h-12 rounded-full mt-2"
            onClick={handleCtaClick}
          />
        </ScrollView>
        {loading && (
          <View style={tw.style('absolute inset-0')}>
            <LoadingScreen />
          </View>
        )}
      </ModalPanel>
    </ModalWrapper>
  );
}
