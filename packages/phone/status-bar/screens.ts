import manager from 'react-native/Libraries/Components/StatusBar/NativeStatusBarManagerIOS'
import type {ScreenProps} from 'react-native-screens'
import {create} from 'zustand'
import {useShallow} from 'zustand/react/shallow'
import {whichPhone} from '../device'

type BarOfScreens = Pick<ScreenProps, 'statusBarStyle' | 'statusBarHidden'>

// The app has no dark theme, whatever the phone has.
const styles = {default: 'dark', 'light-content': 'light', 'dark-content': 'dark'} as const

const useTold = create<BarOfScreens>(() => ({}))

// An iPhone's bar obeys only the screen that it lies over, and React Native's module would refuse what `StatusBar` is told.
if (whichPhone() === 'ios') {
  useTold.setState({statusBarStyle: styles.default, statusBarHidden: false})
  Object.assign(manager, {
    setStyle: (style: keyof typeof styles) => useTold.setState({statusBarStyle: styles[style]}),
    setHidden: (statusBarHidden: boolean) => useTold.setState({statusBarHidden}),
  })
}

/** What the root stack's screens have to say of an iPhone's bar, for all that use `StatusBar`. */
export const useBarOfScreens = () => useTold(useShallow(told => told))
