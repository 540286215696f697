/**
 * Fetches, keeps and switches remote applications. An archive unpacks into a folder of its own, to 200 MB at most.
 * Before anything is replaced, its scripts are checked with the build's public key and have to be all there, as
 * "archive.ts" tells: whatever fails leaves the old version in place. Before the next archive is kept, it removes the
 * versions that were replaced before this start; later ones may still be running.
 */
export type HotUpdateModule = {
  /** Where the phone keeps the app's own files; scripts lie in its "rn-bundles". The browser's is fixed. */
  readonly documentsDirectory?: string
  /** Gives it instead in a module that has no properties. */
  getConstants?(): {documentsDirectory: string}
  /** "下载成功" once the archive is there; any other text, or a failure, means that it isn't. */
  downloadRemote(address: string, app: string): Promise<string>
  /**
   * Version of the last download, also while an older one is still running. An empty text when there is none, or when
   * one of its scripts is missing or altered, so that the next check fetches it again.
   */
  getInstalledRemoteVersion(app: string): Promise<string>
  /**
   * Told before the first script of an application runs: from then on its scripts come from what is installed at that
   * moment, until the restart. Native packages that are older than this operation lack it.
   */
  holdRemote?(app: string): Promise<void>
  getCurrentVersion(): Promise<string>
  restartApp(): void
  runDownload(address: string, name: string, flag: boolean): Promise<unknown>
  installApk(argument: unknown): Promise<unknown>
  hasUpdate(argument: unknown): Promise<unknown>
  checkRemoteVersion(first: unknown, second: unknown): Promise<unknown>
  downloadRouter(argument: unknown): Promise<unknown>
}

/**
 * Fetches and installs a new native package, on Android only. While one downloads it emits the device event
 * "downloadProgress" with a `DownloadProgress`.
 */
export type PackageUpdateModule = {
  setDownloadApkUrl(address: string): Promise<void>
  /** Completes when the download has begun. */
  downloadApk(): Promise<void>
  getDownloadStatus(): Promise<boolean>
  checkLocalApk(): Promise<boolean>
  installApk(): Promise<void>
  clearApk(): Promise<void>
  getLocalApkSizeInMB(): Promise<number>
}

/** `progress` runs from 0 to 100, `totalSize` is in megabytes. */
export type DownloadProgress = {progress: number; totalSize: number}
