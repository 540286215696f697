import type {ComponentType} from 'react'
import type {RemoteScreenProps} from './types'

/** Made by the build: every file or folder of the application that exports a screen by default. */
declare const screens: Record<string, (() => Promise<{default: ComponentType<RemoteScreenProps>}>) | undefined>
export default screens

declare global {
  /** Version that this build is published as. */
  const __VERSION__: string
}
