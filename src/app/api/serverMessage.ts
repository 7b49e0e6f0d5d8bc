/** What the server tells the user about the refusal of a request, if it does. */
export function serverMessage(error: unknown): string | undefined {
  return (error as { response?: { data?: { message?: string } } } | null)?.response?.data?.message;
}
