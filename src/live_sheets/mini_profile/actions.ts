import { isAndroid } from '../../app/constants';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { versionNumber } from '../../app/hostVersion';
import { useUserStore } from '../../app/user/userStore';
import { ImageUrls } from '../../ui/ImageUrls';
import type { Dealings } from './dealings';
import type { MiniProfileRecord, MiniProfileTarget } from './types';
import type { CommentChange } from './useCommentChange';

/** What the server lets a viewer do with a member or their comment. */
export type MiniProfileAction =
  | CommentChange
  | 'MENTION_IN_COMMENT'
  | 'BLOCK_USER'
  | 'REPORT_COMMENT'
  | 'USER_LEVELS'
  | 'APP_UPDATE'
  | 'ADD_TO_LIVESTREAM';

/** What the actions know of the open sheet, and what they can do there. */
export interface ActionContext extends MiniProfileTarget {
  profileResponse: MiniProfileRecord;
  isInAppUpdateAvailable: boolean;
  isCohostGiftingEnabled: boolean;
  invite: Dealings['invite'];
  toggleInvite: () => void;
  /** The one that the server is working on. */
  runningChange: CommentChange | null;
  changeComment: (change: CommentChange) => void;
  openLevels: () => void;
}

export interface ActionDescription {
  text: string;
  icon: string;
  /** Red for what is done against somebody. */
  color: 'primary' | 'error';
  cta: (context: ActionContext) => void;
  /** Without it the row is always drawn. */
  condition?: (context: ActionContext) => boolean;
}

const handleOf = ({ user }: MiniProfileRecord) => user?.h ?? '';

const actions: Record<MiniProfileAction, ActionDescription> = {
  DELETE_COMMENT: {
    text: 'Delete Comment',
    icon: ImageUrls.DELETE_COMMENT,
    color: 'error',
    cta: ({ changeComment }) => changeComment('DELETE_COMMENT'),
  },
  PIN_COMMENT: {
    text: 'Pin Comment',
    icon: ImageUrls.PIN,
    color: 'primary',
    cta: ({ changeComment }) => changeComment('PIN_COMMENT'),
  },
  UNPIN_COMMENT: {
    text: 'Unpin Comment',
    icon: ImageUrls.PIN,
    color: 'primary',
    cta: ({ changeComment }) => changeComment('UNPIN_COMMENT'),
  },
  MENTION_IN_COMMENT: {
    text: 'Mention in comment/Reply',
    icon: ImageUrls.MENTION,
    color: 'primary',
    cta: ({ profileResponse }) => LivestreamModule.mentionUser(handleOf(profileResponse)),
  },
  BLOCK_USER: {
    text: 'Block',
    icon: ImageUrls.BLOCK,
    color: 'error',
    cta: ({ source, livestreamId, memberId, profileResponse }) =>
      LivestreamModule.blockUser(source, livestreamId, memberId, handleOf(profileResponse)),
  },
  REPORT_COMMENT: {
    text: 'Report Comment',
    icon: ImageUrls.REPORT,
    color: 'error',
    cta: ({ source, commentId, memberId }) =>
      LivestreamModule.reportComment(source, commentId, memberId),
  },
  USER_LEVELS: {
    text: 'Mission Zubi',
    icon: ImageUrls.USER_LEVELS,
    color: 'primary',
    cta: ({ openLevels }) => openLevels(),
  },
  APP_UPDATE: {
    text: 'App Update',
    icon: ImageUrls.DOWNLOAD_CIRCLE_ICON,
    color: 'primary',
    cta: () => LivestreamModule.updateApp(),
    condition: showUpdateApp,
  },
  ADD_TO_LIVESTREAM: {
    text: 'Add to Live Streaming',
    icon: ImageUrls.VIDEO_JOIN,
    color: 'primary',
    cta: ({ toggleInvite }) => toggleInvite(),
  },
};

/** None for an action that only newer scripts know. */
export const getNameIconColorAndCTA = (action: string): ActionDescription | undefined =>
  Object.hasOwn(actions, action) ? actions[action as MiniProfileAction] : undefined;

/** Whether the comment needs a newer app, and the host can bring it. */
export function showUpdateApp({
  profileResponse: { comment },
  isInAppUpdateAvailable,
}: Pick<ActionContext, 'profileResponse' | 'isInAppUpdateAvailable'>): boolean {
  const oldest = comment?.content?.commentAppVersion?.[isAndroid ? 'android' : 'ios'];
  const { userData } = useUserStore.getState();
  return isInAppUpdateAvailable && versionNumber(userData?.appVersion) < Number(oldest ?? 0);
}
