export function ConversationalCards() {
  return null;
}
