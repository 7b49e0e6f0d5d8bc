import type { AdditionalUserBadges } from '../../../app/user/badges';
import { theme } from '../../../ui/theme';

const NEW_USER = { label: 'Fresher', ground: '#37E6FF' };
const NEW_GIFTER = { label: 'New Gifter', ground: '#09CC1C' };

/** What the tag of a new user says, and in which colours. Null for everybody else. */
export function newUserLook(badges: AdditionalUserBadges = {}) {
  const { newUser, newGifter } = badges;
  const style = newUser ?? newGifter;
  if (!style) return null;
  const usual = newUser ? NEW_USER : NEW_GIFTER;
  const { backgroundColor, text, textColor } = style;
  const colors: Record<string, string | undefined> = theme.colors;
  return {
    label: text || usual.label,
    ground: backgroundColor?.code || usual.ground,
    opacity: backgroundColor?.alpha || 0.5,
    color: colors[textColor ?? ''] ?? colors.white,
  };
}
