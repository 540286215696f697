/** Logs only the message: the error of a caller's request can carry its token. */
export async function loggingFailure<Reply>(request: () => Promise<Reply>) {
  try {
    return await request()
  } catch (error) {
    console.warn('Request failed:', error instanceof Error ? error.message : 'unknown')
    throw error
  }
}
