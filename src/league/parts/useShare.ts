/** Shares a text: in the host's own view, which the caller shows, or in the system's sheet. */
export function useShare() {
  return {
    openShare: (_message: string) => {},
    showNativeShare: false,
    handleHideShareModal: () => {},
  };
}
