interface EmptyScreenProps {
  isHost: boolean;
  /** Whose side of a creator battle is shown. */
  battleHostId?: string;
}

export function EmptyScreen(_: EmptyScreenProps) {
  return null;
}
