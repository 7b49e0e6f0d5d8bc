interface Marks {
  read: (userId: string) => boolean | undefined;
  write: (userId: string, isFollowed: boolean) => void;
}

/** The taps on one button since it last rested. */
interface Taps {
  count: number;
  running: number;
  /** The newest tap that the server has taken, and what it left. Answers may overtake each other. */
  lastTaken: number;
  confirmed: boolean;
}

/**
 * Makes what a follow button does: its mark changes with the tap, before the server answers. Taps
 * may overlap; when the last of their requests is over, the mark is what the server has confirmed.
 */
export function followToggle({ read, write }: Marks) {
  const pending = new Map<string, Taps>();

  return async (userId: string, send: (follow: boolean) => Promise<unknown>): Promise<boolean> => {
    const isFollowed = read(userId) ?? false;
    const follow = !isFollowed;
    const taps = pending.get(userId) ?? {
      count: 0,
      running: 0,
      lastTaken: 0,
      confirmed: isFollowed,
    };
    pending.set(userId, taps);
    taps.count += 1;
    taps.running += 1;
    const tap = taps.count;
    write(userId, follow);
    try {
      await send(follow);
      if (tap > taps.lastTaken) Object.assign(taps, { lastTaken: tap, confirmed: follow });
      return follow;
    } finally {
      taps.running -= 1;
      if (!taps.running) {
        pending.delete(userId);
        if (read(userId) !== taps.confirmed) write(userId, taps.confirmed);
      }
    }
  };
}
