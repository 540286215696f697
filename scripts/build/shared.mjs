// What the host and every remote application hold in common. A second copy of any of these breaks them: two Reacts,
// two navigations, two sign-ins, or a native view that is registered twice.
const packages = [
  'react',
  'react-native',
  '@react-navigation/native',
  '@react-navigation/native-stack',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
  'zustand',
]

// The kits and stores, by the names that remote applications import.
const rooms = ['@tamo/common', '@tamo/tamo', '@tamo/core/', '@tamo/theme/', '@tamo/phone/']

const table = (names, entry) => Object.fromEntries(names.map(name => [name, entry(name)]))

const singleton = {singleton: true, requiredVersion: false}

/** In the browser the kits wait in files of their own until somebody asks; a phone has everything on board. */
export const hostShared = ({browser}) => ({
  ...table(packages, () => ({...singleton, eager: true})),
  ...table(rooms, () => ({...singleton, eager: !browser})),
})

export const remoteShared = () => table([...packages, ...rooms], () => ({...singleton, import: false}))
