import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** Keeps the end of a list clear of the phone's bottom edge. */
export const useBottom = () => ({paddingBottom: useSafeAreaInsets().bottom})
