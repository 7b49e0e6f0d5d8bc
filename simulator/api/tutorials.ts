/*
 * Answers two requests about tutorials: a page of the list with the user's watch status on each
 * entry, and a change of one status. The list is fixed, while the statuses live apart in one
 * record shared by both handlers, so what a PUT stores is merged in by the next GET. Both take the
 * user from the sender of the request.
 */
import type {
  TutorialResource,
  TutorialsPage,
  WatchStatus,
} from '../../src/live_sheets/tutorials/types';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { picture } from './gifts';
import { senderOf } from './sender';

export const tutorialDesk = serverState(() => ({ hasTutorials: true }));

const tutorial = (id: string, title: string, length: number, drawing: string) => ({
  id,
  resourceMeta: {
    title,
    length,
    url: `https://videos.example/${id}.mp4`,
    thumbUrl: picture(`poster-${drawing}`),
  },
});

const chapters = [
  tutorial('go-live', 'Go live for the first time', 75, 'rocket'),
  tutorial(
    'light',
    'Find good light in any room of your home, even late at night and without a lamp',
    48,
    'crown',
  ),
  tutorial('gifts', 'How gifts turn into Diviv', 132, 'gift'),
  tutorial('battles', 'Win your first battle', 95, 'trophy'),
  tutorial('full-course', 'The whole course in one film', 3725, 'welcome'),
  tutorial('music', 'Play music while you talk', 64, 'gifters'),
  ...Array.from({ length: 18 }, (_, index) =>
    tutorial(`tip-${index + 1}`, `Tip ${index + 1} for regulars`, 20 + index * 7, 'rocket'),
  ),
];

/** By user and tutorial. Whatever isn't here is new. */
const watched = serverState<Record<string, Record<string, WatchStatus>>>(() => ({
  '1002': { light: 'STARTED', gifts: 'COMPLETED' },
}));

function page(request: EndpointRequest): TutorialsPage {
  const { userId } = senderOf(request);
  // An undefined offset or limit turns into NaN, which gives an empty slice and -1 as the next
  // offset.
  const [offset, limit] = [Number(request.query.offset), Number(request.query.limit)];
  const all = tutorialDesk.hasTutorials ? chapters : [];
  const resources = all
    .slice(offset, offset + limit)
    .map((one): TutorialResource => ({ ...one, status: watched[userId]?.[one.id] ?? 'NEW' }));
  // The next offset, or -1 at the end. Of the 24 chapters, offset 10 with limit 10 leads to 20,
  // and from there 30 is past the end.
  return { resources, offset: offset + limit < all.length ? offset + limit : -1 };
}

function markStatus(request: EndpointRequest<{ status: WatchStatus }>) {
  const { userId } = senderOf(request);
  const { id = '' } = request.params;
  // Looks in the whole list, so a status can be stored even while hasTutorials is off.
  if (!chapters.some((one) => one.id === id)) refuse(404, { message: 'No such tutorial' });
  // Copies what the user has already watched, so the other statuses stay. For a user without a
  // record the spread adds nothing.
  watched[userId] = { ...watched[userId], [id]: request.body.status };
  return {};
}

const TUTORIALS = '/livestream-service/v1/public/livestreams/creator-tutorials/resources';

export const tutorials: Endpoint[] = [
  ['GET', TUTORIALS, page],
  ['PUT', `${TUTORIALS}/:id/view`, markStatus],
];
