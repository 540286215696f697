import {connectable, inReach, type NearDevice, onReachChange} from './around.web'

const connectTime = 600

/** A native module's connection to one device of a kind: it drops with the device, and returns with it. */
export function keptLink(kind: NearDevice['kind'], tell: (connected: boolean) => void) {
  let device: NearDevice | undefined
  let connected = false
  let connecting: ReturnType<typeof setTimeout> | undefined

  onReachChange(() => {
    if (!device || connected === inReach(device.id)) return
    connected = !connected
    tell(connected)
  })

  function close() {
    clearTimeout(connecting)
    device = undefined
    connected = false
  }

  return {
    isConnected: () => connected,
    close,
    connect(address: string) {
      close()
      connecting = setTimeout(() => {
        device = connectable(address, near => near.kind === kind)
        connected = Boolean(device)
        tell(connected)
      }, connectTime)
    },
  }
}
