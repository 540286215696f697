/** Lets support staff watch the running app from afar. */
export type RemoteDebugger = {
  /** The title is what they find this phone by. */
  connect(connection: {project: string; title: string}): void
}
