import {__INTERNAL_VIEW_CONFIG as wideScroll} from 'react-native/Libraries/Components/ScrollView/AndroidHorizontalScrollViewNativeComponent'
import {__INTERNAL_VIEW_CONFIG as scroll} from 'react-native/Libraries/Components/ScrollView/ScrollViewNativeComponent'
import {__INTERNAL_VIEW_CONFIG as input} from 'react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent'
import everyView from 'react-native/Libraries/NativeComponent/PlatformBaseViewConfig'
import {get as configOf} from 'react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry'
import {NativeText} from 'react-native/Libraries/Text/TextNativeComponent'
import {whichPhone} from '../device'

// Each gives null for none: after undefined, React Native would look for further attributes in the value.
const text = (value: unknown) => (/object|boolean/.test(typeof value) ? null : String(value))
const number = (value: unknown) => {
  const given = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof given === 'number' && !Number.isNaN(given) ? given : null
}
const flag = (value: unknown) => (value == null ? null : Boolean(value))
const states = (value: unknown) => {
  const known = Object.entries(value ?? {}).filter(([, state]) => state != null)
  return value
    ? Object.fromEntries(known.map(([name, state]) => [name, state === 'mixed' ? state : Boolean(state)]))
    : null
}

const taken: [process: (value: never) => unknown, names: string][] = [
  [text, 'accessibilityHint accessibilityLabel nativeID placeholder returnKeyLabel testID'],
  [number, 'fontSize letterSpacing lineHeight maxLength numberOfLines'],
  [flag, 'accessible adjustsFontSizeToFit allowFontScaling collapsable disabled focusable selectable'],
  [
    flag,
    'autoCorrect autoFocus caretHidden contextMenuHidden editable multiline secureTextEntry selectTextOnFocus showSoftInputOnFocus',
  ],
  [flag, 'nestedScrollEnabled pagingEnabled scrollEnabled showsHorizontalScrollIndicator showsVerticalScrollIndicator'],
  [states, 'accessibilityState'],
]

// Android ends the app over a number for a text or flag, and over a text for a number. Services send either.
if (whichPhone() === 'android') {
  const configs = [everyView, input, scroll, wideScroll, configOf(NativeText)]
  for (const attributes of [everyView.validAttributes.style, ...configs.map(config => config.validAttributes)])
    for (const [process, names] of taken)
      for (const name of names.split(' ')) if (attributes[name]) attributes[name] = {process}
}
