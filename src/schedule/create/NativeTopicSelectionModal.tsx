export function NativeTopicSelectionModal() {
  return null;
}
