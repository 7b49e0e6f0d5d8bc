/*
 * Shows parts of the wallet with sample content: the collapsible description, the banner carousel
 * and the phone number check for a cash-out. The first two are drawn several times from shared
 * data, with copies changed by spreading so that the original stays intact. Only the number check
 * keeps state, to close its modal and open it again.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '../../src/ui/Button';
import { tw } from '../../src/ui/tw';
import { Carousel } from '../../src/wallet/banners/Carousel';
import { Description } from '../../src/wallet/description/Description';
import { CashoutVerificationModal } from '../../src/wallet/phoneCheck/CashoutVerificationModal';
import type { WalletBanner, WalletDescription } from '../../src/wallet/types';
import { picture } from '../api/gifts';

/**
 * Has one paragraph of each of three kinds, and their order matters: the second sample takes
 * slice(2), which drops the text and the question and leaves only the points.
 */
const data: WalletDescription = {
  heading: 'What can I do with the coins that I have bought or won?',
  initiallyCollapsed: true,
  paragraphs: [
    { type: 'paragraph', text: 'Send gifts to the creators you love. They never expire.' },
    { type: 'qna', question: 'Can I cash them out?', answer: 'No, only what you earn' },
    { type: 'points', points: ['Open a live stream', 'Choose a gift', 'Send it'] },
  ],
  headingVideo: { ctaText: 'Watch', videoMeta: { videoUrl: 'https://zubi.example/coins.mp4' } },
};

/**
 * Each name gives both picture and caption: "gift" becomes "banner-gift" and "All about the gift".
 * The return type makes the compiler check the action type against the permitted ones.
 */
const images = ['coins', 'gift', 'crown'].map(
  (name): WalletBanner => ({
    url: picture(`banner-${name}`),
    text: `All about the ${name}`,
    actionType: 'INFLOW_OFFER',
  }),
);

function NumberCheck() {
  // Starts open, so the check appears without a press. Closing only clears the flag, and "Redeem"
  // sets it again.
  const [visible, setVisible] = useState(true);
  return (
    <View style={tw.style('flex-1 bg-black justify-center px-4')}>
      <Button text="Redeem" onClick={() => setVisible(true)} />
      <CashoutVerificationModal
        visible={visible}
        onClose={() => setVisible(false)}
        flowScreen="CASH_OUT"
      />
    </View>
  );
}

/**
 * The third description has the same collapsed data as the first but forces the expanded view. The
 * plain carousel gets copies whose text is undefined, while the second keeps the captions, turns
 * the loop off and has a different label for the last slide's button.
 */
export default {
  'Description, closed and open': () => (
    <ScrollView style={tw.style('bg-black')} contentContainerStyle={tw.style('p-4 gap-6')}>
      <Description data={data} />
      <Description data={{ ...data, paragraphs: data.paragraphs?.slice(2) }} />
      <Description data={data} textStyle="body2" headingStyle="body2Bold" enforceExpandedView />
    </ScrollView>
  ),
  'Carousels, plain and with a button': () => (
    <View style={tw.style('flex-1 bg-black pt-10 gap-10')}>
      <Carousel data={{ images: images.map((image) => ({ ...image, text: undefined })) }} />
      <Carousel
        data={{ images }}
        width={300}
        infiniteLoop={false}
        imageStyle="h-[180px]"
        buttonProps={{}}
        nonLastButtonText="Continue"
        lastSlideButtonText="Start Game"
      />
    </View>
  ),
  'Phone number check': NumberCheck,
};
