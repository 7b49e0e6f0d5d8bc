interface Marks {
  read: (userId: string) => boolean | undefined;
  write: (userId: string, isFollowed: boolean) => void;
}

/**
 * Makes what a follow button does: its mark changes with the tap, before the server answers. Taps
 * may overlap; when the last of their requests is over, the mark is what the server has confirmed.
 */
export function followToggle({ read, write }: Marks) {
  const pending = new Map<string, { count: number; confirmed: boolean }>();

  return async (userId: string, send: (follow: boolean) => Promise<unknown>): Promise<boolean> => {
    const isFollowed = read(userId) ?? false;
    const follow = !isFollowed;
    const requests = pending.get(userId) ?? { count: 0, confirmed: isFollowed };
    pending.set(userId, requests);
    requests.count += 1;
    write(userId, follow);
    try {
      await send(follow);
      requests.confirmed = follow;
      return follow;
    } finally {
      requests.count -= 1;
      if (!requests.count) {
        pending.delete(userId);
        // Without a mark somebody else has signed in, whom this doesn't concern.
        if (read(userId) === !requests.confirmed) write(userId, requests.confirmed);
      }
    }
  };
}
