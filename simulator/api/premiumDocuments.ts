/*
 * Holds the texts and pictures of the premium screens as plain data: benefits, questions and the
 * form for documents. The constants are gathered into one object at the end, under their own
 * names. Question lists are built by a small helper that puts one or more paragraphs into an
 * array, so a single answer has the same shape as several.
 */
import { picture } from './gifts';

// What the editors have written about the premium plans.

const entry = (ques: string, ...ans: string[]) => ({ ques, ans });

/**
 * The expId values are spelled like the keys of eligibleOffers in premium.ts, where spotDiscount
 * is true and goldenHour false. Keep the spellings alike.
 */
const zubiBlueBenefits = {
  zubiBlueBenefits: [
    { icon: picture('check-colored'), text: 'Blue tick', subText: 'Be known as yourself' },
    { icon: picture('prohibited'), text: 'Fewer ads', subText: 'More of what you love' },
    { icon: picture('rocket'), text: 'More views', subText: 'Higher in the feed' },
    { icon: picture('label'), text: '10% off spots', subText: 'Each month', expId: 'spotDiscount' },
    { icon: picture('sun'), text: 'Golden hour', subText: 'Soon', expId: 'goldenHour' },
  ],
};

/**
 * An expId ties an entry to an offer, and ctaText gives it a button's words. The blue tick has
 * neither.
 */
const availableBenefits = {
  header: 'ONLY FOR YOU',
  subHead: 'Your benefits',
  text: 'All yours for as long as your plan runs',
  availableBenefits: [
    { icon: picture('check-colored'), title: 'Blue tick', text: 'Beside your name, everywhere' },
    {
      icon: picture('megaphone'),
      title: '10% off each spot',
      text: 'Promote your videos for less',
      expId: 'spotDiscount',
      id: 'spotDiscount_10p',
      ctaText: 'Promote',
    },
    { icon: picture('sun'), title: 'Golden hour', text: 'Not for everybody', expId: 'goldenHour' },
  ],
};

const zubiPremiumExtrabenefits = {
  header: 'And more',
  subHead: 'Small things that make each day a little better',
  benefits: [
    { icon: picture('prohibited'), title: 'Fewer ads', text: 'Half of what others see' },
    { icon: picture('rocket'), title: 'More views', text: 'Higher in the feed' },
    { icon: picture('heart'), title: 'Seen first', text: 'Your comments stand on top' },
    { icon: picture('telephone'), title: 'Quick help', text: 'Answers within a day' },
  ],
};

/**
 * premium.ts asks for a document just for a new Blue plan. Handing it in leaves that plan at
 * UNDER_REVIEW, with no timer for the days named here. The footer ends in a space, so text joined
 * to it needs none of its own.
 */
const zubiBlueIdCollection = {
  title: 'Show us that it is you',
  subtitle: [
    'Take a photo of the front of your document',
    'Your plan begins once we have looked at it, in 2 to 3 days',
  ],
  fieldProperties: [
    {
      id: 'accountType',
      label: 'Account Type',
      fieldData: { options: [{ name: 'Creator' }, { name: 'Business' }, { name: 'Viewer' }] },
    },
    {
      id: 'idType',
      label: 'ID Type',
      fieldData: {
        options: [{ name: 'Driving License' }, { name: 'Passport' }, { name: 'Voter ID' }],
      },
    },
  ],
  footer: 'I agree that Zubi keeps this document for the check. ',
};

const zubiPremiumBenefit = {
  bannerUrl: picture('premium-banner'),
  faqInfo: [
    entry('A blue tick', 'It stands beside your name, also in comments.'),
    entry('Fewer ads', 'Half of what others see.', 'None in your own live streams.'),
    entry('More views', 'Your videos stand higher in the feed.'),
  ],
};

/**
 * The answer on cancelling quotes the label "Manage subscription" from the menu in premium.ts, so
 * change the two together.
 */
const zubiPremiumFaq = {
  bannerUrl: picture('premium-banner'),
  faqInfo: [
    entry('Why do you need my document?', 'The blue tick says that it is really you.'),
    entry('When does my plan begin?', 'Once the document is checked, in 2 to 3 working days.'),
    entry('Can I pay in mints?', 'Yes, if you have enough of them for the plan.'),
    entry(
      'How do I cancel?',
      'Open the menu, then Manage subscription.',
      'Your plan then runs until its last day.',
    ),
  ],
};

const zubiPlusBenefits = {
  bannerUrl: picture('plus-banner'),
  faqInfo: [entry('No ads', 'Not one, in no video.')],
};

const zubiPlusFAQ = {
  bannerUrl: picture('plus-banner'),
  faqInfo: [entry('I still see ads. Why?', 'Close the app and open it again.')],
};

/**
 * The constants' names become the keys, odd capitals included. Renaming one above renames the
 * document for whoever looks it up.
 */
export const premiumDocuments = {
  zubiBlueBenefits,
  availableBenefits,
  zubiPremiumExtrabenefits,
  zubiBlueIdCollection,
  zubiPremiumBenefit,
  zubiPremiumFaq,
  zubiPlusBenefits,
  zubiPlusFAQ,
};
