export type SessionSettings = {
  project: string
  server: string
  disabledPlugins: string[]
  /** What support staff find this phone by. */
  title: string
}

/** Lets support staff watch the running app from afar. */
export type RemoteDebugger = {
  /** The client's companion, which shows them the app's own doings. Comes before the first session. */
  registerPlugin(): void
  /** Answers the session's id. Fails where the server is out of reach. */
  connect(settings: SessionSettings): Promise<string>
  retitle(session: string, title: string): void
  close(session: string): void
}
