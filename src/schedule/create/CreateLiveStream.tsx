export function CreateLiveStream() {
  return null;
}
