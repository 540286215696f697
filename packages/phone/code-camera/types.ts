/** The back camera, which fills its parent and runs while it is mounted. Where there is none, nothing is drawn. */
export type CodeCameraProps = {
  /** The text of the first code in sight, never empty; again and again while it is in sight. */
  onRead(text: string): void
  /** No code will come any more. */
  onStop(reason: 'refused' | 'failed'): void
}
