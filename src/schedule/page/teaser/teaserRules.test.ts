/*
 * Runs both teaser rules over the same table, since they may differ for one viewer: a teaser can
 * play over the cover while the strip offers to add one or stays empty. The rows vary the teaser's
 * status, who is looking, whom the configuration lets have teasers, and whether the host knows
 * them.
 */
import type { Teaser } from '../../types';
import { playsOverCover, teaserStrip } from './teaserRules';

/**
 * Both flags sets have enabled on, so schedule_teaser_access alone makes the difference.
 */
const on = { enabled: true, schedule_teaser_access: true };
const off = { enabled: true, schedule_teaser_access: false };
const everybody = { creator: on, viewer: on };
const nobody = { creator: off, viewer: off };
const viewersOnly = { creator: off, viewer: on };
const creatorsOnly = { creator: on, viewer: off };

const viewer = { isCreator: false, access: everybody, hostKnowsTeasers: true };
const creator = { ...viewer, isCreator: true };

/**
 * Without a status there is no teaser at all, rather than one without a status.
 */
const schedule = (status?: Teaser['status']) => ({
  scheduleStatus: 'APPROVED' as const,
  teaser: status && { status, video: 'teaser.mp4' },
});

// A row gives the person, the teaser's status, the viewer, whether it plays, and the strip. On an
// older host an approved teaser still plays for a viewer, as playsOverCover doesn't ask about the
// host, but the strip is null.
test.each<[string, Teaser['status'], Parameters<typeof teaserStrip>[1], boolean, string | null]>([
  ['a viewer', 'APPROVED', viewer, true, 'watch'],
  ['a viewer', 'PENDING', viewer, false, null],
  ['a viewer', 'PRIVATE', viewer, false, null],
  ['a viewer', undefined, viewer, false, null],
  [
    'a viewer, only creators have teasers',
    'APPROVED',
    { ...viewer, access: creatorsOnly },
    true,
    'watch',
  ],
  ['a viewer, nobody has teasers', 'APPROVED', { ...viewer, access: nobody }, false, null],
  ['a viewer, nothing is configured', 'APPROVED', { ...viewer, access: {} }, false, null],
  ['the creator, half is', 'APPROVED', { ...creator, access: { viewer: on } }, true, 'watch'],
  ['a viewer, an older host', 'APPROVED', { ...viewer, hostKnowsTeasers: false }, true, null],
  ['the creator', 'APPROVED', creator, true, 'watch'],
  ['the creator', 'HALTED', creator, false, 'teaser in review'],
  ['the creator', 'PRIVATE', creator, true, 'add'],
  ['the creator', undefined, creator, false, 'add'],
  ['the creator, who uploads', undefined, { ...creator, upload: 'InProgress' }, false, 'uploading'],
  [
    'the creator, only viewers have teasers',
    'APPROVED',
    { ...creator, access: viewersOnly },
    true,
    'watch',
  ],
  [
    'the creator, only viewers have teasers',
    'PENDING',
    { ...creator, access: viewersOnly },
    false,
    null,
  ],
  ['the creator, an older host', 'PENDING', { ...creator, hostKnowsTeasers: false }, false, null],
])('%s, with a teaser %s', (_, status, who, plays, strip) => {
  expect(playsOverCover(schedule(status), who)).toBe(plays);
  expect(teaserStrip(schedule(status), who)).toBe(strip);
});

test('a schedule in review says so on every host', () => {
  const inReview = { ...schedule('APPROVED'), scheduleStatus: 'IN_REVIEW' as const };
  // The teaser is approved and the host is an older one, yet the review of the schedule itself
  // wins over both.
  expect(teaserStrip(inReview, { ...viewer, hostKnowsTeasers: false })).toBe('in review');
});
