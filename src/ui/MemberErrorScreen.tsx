import { useUserStore } from '../app/user/userStore';
import { ErrorScreen, type ErrorScreenProps } from './ErrorScreen';

interface MemberErrorScreenProps extends ErrorScreenProps {
  /** What there would be to see. Without it a visitor can see it, too. */
  loginReason?: string;
}

/** For what only members have, when it did not load. A visitor has none, and could try for ever. */
export function MemberErrorScreen({ loginReason, onRefresh, ...props }: MemberErrorScreenProps) {
  const isLoggedIn = useUserStore((state) => state.userData?.isLoggedIn);
  if (isLoggedIn || !loginReason) return <ErrorScreen {...props} onRefresh={onRefresh} />;
  return <ErrorScreen {...props} title="You are not logged in" subtitle={loginReason} />;
}
