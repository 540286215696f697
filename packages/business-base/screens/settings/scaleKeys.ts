// Only one kind of scale may be on, so each scale's page reads the other's key.
export const BLUETOOTH_SCALE_KEY = 'bluetoothSaid'
export const NETWORK_SCALE_KEY = 'arivalSaidIsOpen'
