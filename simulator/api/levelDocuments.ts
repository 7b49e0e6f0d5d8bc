// What the editors have written about levels, challenges and live goals.

const levelsFAQ = {
  header: 'Levels, in short',
  faq: [
    ['How do I rise?', 'Send gifts and complete challenges. Each coin that you spend is 10 XP.'],
    ['What does a level bring?', 'Frames, bubbles and boosters. Collect them in Active Items.'],
    [
      'Can I lose a level?',
      'No. Your points stay, also when you take a break, and the rewards that never expire stay yours, too.',
    ],
  ],
};

const challengesFAQ = {
  header: 'Challenges, in short',
  faq: [
    ['When do new ones come?', 'Daily ones at midnight, weekly ones on Monday.'],
    ['When do I get the reward?', 'At once, when the last task is done.'],
  ],
};

const creatorLevelsFAQ = {
  header: 'Creator levels',
  faq: [
    ['What counts?', 'Every mint that your viewers’ gifts bring you.'],
    ['What do my supporters get?', 'Your five best supporters share the rewards of your level.'],
  ],
};

const creatorLevelsViewerFAQ = {
  header: 'A creator’s level',
  faq: [['How can I help?', 'Send gifts. The best five supporters are rewarded, too.']],
};

/**
 * Built differently from the others: mainTitle instead of header, and one flat list in which a
 * heading comes before the text that answers it, so the order of the blocks carries the meaning.
 */
const liveGoalsFaq = {
  mainTitle: 'Live goals',
  content: [
    { type: 'heading', text: 'What is a live goal?' },
    { type: 'text', text: 'The host asks for so many gifts of one kind before the time is up.' },
    { type: 'heading', text: 'Does every gift count?' },
    { type: 'text', text: 'Only the gift that the goal names, whoever sends it.' },
  ],
};

/**
 * The constants' names become the keys of this object, so renaming one changes what importers must
 * ask for. In the four with a `faq`, each entry is a pair, the question first and the answer
 * second; swapping them would go unnoticed by the compiler, as both are strings.
 */
export const levelDocuments = {
  levelsFAQ,
  challengesFAQ,
  creatorLevelsFAQ,
  creatorLevelsViewerFAQ,
  liveGoalsFaq,
};
