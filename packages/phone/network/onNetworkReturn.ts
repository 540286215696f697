import {network} from '.'

/** Calls each time that the network is back after a gap. Returns the operation that ends it. */
export function onNetworkReturn(listener: () => void) {
  let gap = false
  return network.listen(connected => {
    const returned = gap && connected
    gap = !connected
    if (returned) listener()
  })
}
