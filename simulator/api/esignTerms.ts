/*
 * Holds the agreement as a tree of sections, whose `data` mixes paragraphs and lists in reading
 * order. A list's `value` can hold further lists: in "rules", the second entry is a list with the
 * paragraphs "a" and "b". Titles, headers and footers may be absent, as in the list "ways", which
 * has none of them. Ids are unique among neighbours only, since "1" stands both in "rules" and in
 * "ways".
 */
import type { EsignTerm, EsignTerms } from '../../src/identity/kit/types';

/**
 * Builds the leaf of the tree. Inside lists the id doubles as the entry's place ("1", "a"), so
 * whoever inserts an entry has to move the ids after it along, and also the number of a nested
 * list, which is written out by hand.
 */
const paragraph = (id: string, data: string): EsignTerm => ({ id, type: 'paragraph', data });

/** What a creator signs. */
export const esignTerms: EsignTerms['contract'] = [
  {
    sectionId: 'agreement',
    sectionTitle: 'Creator agreement',
    sectionSubTitle: 'Between you and Zubi',
    data: [
      paragraph('parties', 'This agreement begins on the day on which you sign it.'),
      paragraph(
        'subject',
        'You make live streams and short videos. Viewers thank you with gifts, and we pay you for the coins that these gifts are worth.',
      ),
    ],
  },
  {
    sectionId: 'payout',
    sectionTitle: 'Payouts',
    data: [
      {
        id: 'rules',
        type: 'list',
        title: 'How you are paid',
        header: 'You can cash out at any time, as long as:',
        value: [
          paragraph('1', 'your identity has been checked, and nothing has changed since;'),
          {
            id: '2',
            type: 'list',
            header: 'the bank account',
            value: [
              paragraph('a', 'is in your own name, or in that of the guardian who signs for you;'),
              paragraph('b', 'is with a bank in India.'),
            ],
            footer: 'We never pay to the account of anybody else.',
          },
          paragraph('3', 'the coins come from gifts that were paid for.'),
        ],
        footer: 'Tax is deducted at source, and stands on every invoice.',
      },
    ],
  },
  {
    sectionId: 'conduct',
    sectionTitle: 'What we expect',
    data: [
      paragraph('law', 'You keep to the law, and to the rules of the community.'),
      paragraph('rights', 'What you show is your own, or you may show it.'),
      paragraph(
        'gifts',
        'Gifts that you or your friends have bought to move money are no earnings. We may hold them back.',
      ),
    ],
  },
  {
    sectionId: 'end',
    sectionTitle: 'The end of this agreement',
    data: [
      {
        id: 'ways',
        type: 'list',
        value: [
          paragraph('1', 'You can end it on any day. What you have earned by then is paid out.'),
          paragraph('2', 'We can end it with thirty days’ notice.'),
        ],
      },
      paragraph('court', 'The courts of Bengaluru decide where we can’t agree.'),
    ],
  },
];
