import { type Endpoint, refuse } from './endpoint';

// What the app's editors have written, by key.
const documents: Record<string, unknown> = {
  supportTooltip: {
    maxCount: 5,
    dateCount: 1,
    message: 'Send a gift and cheer your favourite creator on',
  },
  countryCodeData: [
    {
      firstLetter: 'B',
      countries: [{ name: 'Bangladesh', areaCode: '+880', isoCode: 'BD' }],
    },
    {
      firstLetter: 'I',
      countries: [
        { name: 'India', areaCode: '+91', isoCode: 'IN' },
        { name: 'Indonesia', areaCode: '+62', isoCode: 'ID' },
      ],
    },
  ],
};

export const jsonDocuments: Endpoint[] = [
  [
    'GET',
    '/jsonStore/external/bin/:key',
    ({ params: { key = '' } }) =>
      Object.hasOwn(documents, key)
        ? documents[key]
        : refuse(404, { message: `There is no document "${key}"` }),
  ],
];
