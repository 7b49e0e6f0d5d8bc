/*
 * Shows what the choice at checkout decides, as bullets and small print above two buttons. "Learn
 * more" opens the information and leaves the notice where it is, while "Continue" calls
 * onContinue. The notice keeps no state: whoever renders it has to replace it then.
 */
import { Text, View } from 'react-native';
import { Button } from '../../ui/Button';
import { tw } from '../../ui/tw';
import { BulletItem } from './BulletItem';
import { billingLook, learnMorePress } from './billingLook';

/**
 * Each text is also the React key of its bullet, so no two may be the same. They finish the
 * sentence "Your choice will determine:" and have to read on from it.
 */
const DECIDED = [
  'Who secures your purchase, processes your payment, and stores any payment information',
  'Who provides customer support for the purchase',
  'Which benefits are available with your purchase',
];

/** Explains the choice before it is offered for the first time. */
export const BillingNotice = ({ onContinue }: { onContinue: () => void }) => (
  <>
    <Text style={tw.style(billingLook.title)}>Changes to your checkout options</Text>
    <Text style={tw.style(billingLook.text)}>
      {'You now have more options at checkout. Your choice will determine:\n'}
    </Text>
    {DECIDED.map((text) => (
      <BulletItem key={text} text={text} />
    ))}
    <Text style={tw.style(billingLook.smallPrint)}>
      Only purchases through Google Play are secured by Google. Play features such as Play gift
      cards, purchase controls, and subscription management are only available when you choose
      Google Play at checkout.
    </Text>
    <View style={tw.style('flex-row gap-3 pt-2')}>
      <Button
        text="Learn more"
        onClick={learnMorePress}
        bgColour="transparent"
        textColor="[#01875F]"
        textStyle="font-roboto"
        containerStyle={['flex-1 h-10', billingLook.border]}
      />
      <Button
        text="Continue"
        onClick={onContinue}
        bgColour="[#01875F]"
        textColor="white"
        textStyle="font-roboto"
        containerStyle="flex-1 h-10"
      />
    </View>
  </>
);
