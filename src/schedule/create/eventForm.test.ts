/*
 * Turns the same entries into the request for the server and into the fields for analytics, and
 * compares how they treat emptiness. The request leaves an empty entry out, while analytics get
 * null, or "" for the cover.
 */
import { type EventEntries, eventFields, scheduleRequest } from './eventForm';

const nothing: EventEntries = {
  coverPicture: '',
  eventTime: '1709644200000',
  eventTitle: '',
  topic: '',
  description: '',
};
const noFields = {
  scheduleEventTime: '1709644200000',
  eventTitle: null,
  topic: null,
  description: null,
  bannerlink: '',
};

// The request takes the cover's uploaded address, analytics the picture as it was picked. Blanks
// count as text, since only "" is falsy.
test.each([
  ['a time alone', {}, '', { scheduleTs: 1709644200000 }, {}],
  [
    'everything',
    { coverPicture: 'file:///song.png', eventTitle: 'Songs', topic: 'music', description: 'Come' },
    'https://pictures.zubi.example/song.png',
    {
      scheduleTs: 1709644200000,
      topics: ['music'],
      description: 'Come',
      coverPic: 'https://pictures.zubi.example/song.png',
      title: 'Songs',
    },
    { bannerlink: 'file:///song.png', eventTitle: 'Songs', topic: ['music'], description: 'Come' },
  ],
  [
    'blanks, as they were typed',
    { eventTitle: '   ' },
    '',
    { scheduleTs: 1709644200000, title: '   ' },
    { eventTitle: '   ' },
  ],
])('%s', (_, entered, coverPic, request, fields) => {
  const entries = { ...nothing, ...entered };
  expect(scheduleRequest(entries, coverPic)).toEqual(request);
  expect(eventFields(entries)).toEqual({ ...noFields, ...fields });
});
