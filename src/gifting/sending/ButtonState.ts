/** What the send button tells of the last gift. */
export enum ButtonState {
  NORMAL,
  SENDING,
  SENT,
  SENT_FAILED,
  /** No answer has told whether it was sent. */
  UNKNOWN,
}
