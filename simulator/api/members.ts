/*
 * Serves the small profile of a member of the live stream and lets the host pin, unpin or delete
 * comments. `member` gathers a person, the viewer's relation to them and the comment that was
 * tapped, and from these derives the actions on offer. The moderating handlers pass through
 * `commentOf` and then change the same `comments`, so the next profile reflects what was done.
 */
import { type UserName, users } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { follows } from './follows';
import { liveStream } from './gifters';
import { picture } from './gifts';
import { people } from './people';
import { senderOf, viewerOf } from './sender';

/**
 * Switching off `canPin` or `canDelete` leaves the action on offer but makes the request fail with
 * 409, so the phone's handling of a refusal can be seen.
 */
export const memberDesk = serverState(() => ({
  canDelete: true,
  canPin: true,
  /** Members show a theme that they have earned. */
  hasTheme: false,
}));

/** What the members of the live stream have written and sent. */
const comments = serverState<Record<string, { type: string; isPinned: boolean }>>(() => ({
  'comment-1': { type: 'TEXT', isPinned: false },
  'comment-2': { type: 'VIRTUAL_GIFT', isPinned: false },
}));

/**
 * One's own profile comes first: even the host gets no moderation there.
 */
function actionsOn(commentId: string | undefined, isHost: boolean, isSelf: boolean): string[] {
  if (isSelf) return ['USER_LEVELS'];
  // Nothing is found without an id or once `remove` has deleted the comment, and then the
  // moderating actions drop out.
  const comment = comments[commentId ?? ''];
  const moderation = comment
    ? [comment.isPinned ? 'UNPIN_COMMENT' : 'PIN_COMMENT', 'DELETE_COMMENT']
    : [];
  // Only the host receives `moderation`; the last three actions go to everybody who looks at
  // somebody else.
  return [
    ...(isHost ? ['ADD_TO_LIVESTREAM', ...moderation] : ['USER_LEVELS', 'APP_UPDATE']),
    'MENTION_IN_COMMENT',
    'REPORT_COMMENT',
    'BLOCK_USER',
  ];
}

/**
 * Spreading `false` adds nothing, so other types get the app versions alone.
 */
const contentOf = (type?: string) => ({
  commentAppVersion: { android: '230200', ios: 230_020_000 },
  ...(type === 'VIRTUAL_GIFT' && {
    giftMeta: {
      name: 'Rose',
      thumb: picture('rose'),
      category: 'POPULAR',
      receiverHandle: 'ravi',
    },
  }),
});

/** Somebody of the audience, or one of the phone's users. */
function personOf(memberId: string) {
  // The keys of `users` serve as handles. The phone's users are tried before the audience.
  const name = (Object.keys(users) as UserName[]).find((user) => users[user].userId === memberId);
  if (name) return { handle: name, portrait: picture(users[name].picture) };
  return people.find(({ userId }) => userId === memberId);
}

function member(request: EndpointRequest) {
  const { memberId = '' } = request.params;
  const { comment_id: commentId } = request.query;
  // `refuse` doesn't return, so `person` is certain from here on.
  const person = personOf(memberId) ?? refuse(404, { message: 'Nobody here has this id' });
  // There may be no viewer: then nobody counts as followed, and the actions are those of an
  // ordinary guest.
  const viewer = viewerOf(request);
  const comment = comments[commentId ?? ''];
  // One of the phone's users has neither field; the defaults let both kinds of person be read
  // alike.
  const { gamification, newness } = { gamification: undefined, newness: undefined, ...person };
  return {
    user: {
      n: person.handle.replaceAll(/[._]/g, ' '),
      h: person.handle,
      pu: person.portrait,
      f: viewer && follows[viewer.handle][memberId] ? '1' : '0',
      vp: memberId === liveStream.hostId ? 1 : 0,
      badgeUrl: picture('verified-badge'),
    },
    comment: comment && { ...comment, content: contentOf(comment.type) },
    gamification: {
      ...(gamification ?? {}),
      items: memberDesk.hasTheme
        ? {
            miniProfileTheme: {
              topBannerUrl: picture('poster-crown'),
              backgroundUrl: picture('mission-sky'),
            },
          }
        : undefined,
    },
    additionalUserBadge: newness,
    actions: actionsOn(
      commentId,
      viewer?.userId === liveStream.hostId,
      viewer?.userId === memberId,
    ),
  };
}

/** Only the host moderates. */
function commentOf(request: EndpointRequest) {
  const { commentId = '' } = request.params;
  // Checked before the comment is looked up, so others get 403 whether or not it exists.
  if (senderOf(request).userId !== liveStream.hostId) {
    refuse(403, { message: 'Only the host may do this' });
  }
  return comments[commentId] ?? refuse(404, { message: 'This comment is gone' });
}

/**
 * Makes the handler for either direction. The `canPin` switch stops unpinning too.
 */
const pin = (isPinned: boolean) => (request: EndpointRequest) => {
  const comment = commentOf(request);
  if (!memberDesk.canPin) refuse(409, { message: 'Three comments are pinned already' });
  // Changes the shared record itself, which turns PIN_COMMENT into UNPIN_COMMENT in the next
  // profile.
  comment.isPinned = isPinned;
  return {};
};

function remove(request: EndpointRequest) {
  // Called for its checks alone: it ends the request unless the host asks about an existing
  // comment.
  commentOf(request);
  if (!memberDesk.canDelete) {
    refuse(409, { message: 'A moderator is looking at this comment' });
  }
  // Deleting the same comment again therefore gives 404.
  delete comments[request.params.commentId as string];
  return {};
}

const LIVE = '/livestream-service/v1/public/livestreams/:livestreamId';

export const members: Endpoint[] = [
  ['GET', `${LIVE}/members/:memberId`, member],
  ['POST', `${LIVE}/comments/:commentId/pinComment`, pin(true)],
  ['POST', `${LIVE}/comments/:commentId/unpinComment`, pin(false)],
  ['DELETE', `${LIVE}/comments/:commentId`, remove],
];
