import { useUserStore } from '../../../app/user/userStore';
import { ErrorScreen } from '../../../ui/ErrorScreen';

/** For a summary that did not load. A visitor has none, and could try for ever. */
export function SummaryError({ onRefresh }: { onRefresh: () => void }) {
  const isLoggedIn = useUserStore((state) => state.userData?.isLoggedIn);
  if (isLoggedIn) return <ErrorScreen onRefresh={onRefresh} />;
  return <ErrorScreen title="You are not logged in" subtitle="Log in to see what you own" />;
}
