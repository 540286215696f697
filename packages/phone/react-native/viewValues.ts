/*
 * On Android, puts converters into React Native's tables of native attributes, so that a value of
 * the wrong type is turned into the right one, or into null, before the native side gets it. This
 * happens once, on import, and nothing is exported. `taken` pairs converters with attribute names,
 * and `take` writes them into the tables of views, inputs, scroll views, images and text. Corners
 * come last, since plain views need another rule for them.
 */
import {__INTERNAL_VIEW_CONFIG as wideScroll} from 'react-native/Libraries/Components/ScrollView/AndroidHorizontalScrollViewNativeComponent'
import {__INTERNAL_VIEW_CONFIG as scroll} from 'react-native/Libraries/Components/ScrollView/ScrollViewNativeComponent'
import {__INTERNAL_VIEW_CONFIG as input} from 'react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent'
import {__INTERNAL_VIEW_CONFIG as picture} from 'react-native/Libraries/Image/ImageViewNativeComponent'
import everyView from 'react-native/Libraries/NativeComponent/PlatformBaseViewConfig'
import {get as configOf} from 'react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry'
import {NativeText} from 'react-native/Libraries/Text/TextNativeComponent'
import {whichPhone} from '../device'

// Each gives null for none: after undefined, React Native would look for further attributes in the value.
const text = (value: unknown) => (/object|boolean/.test(typeof value) ? null : String(value))
const number = (value: unknown) => {
  // "12" gives 12, while "12px" becomes NaN and ends as null. Blank text stays text and so gives
  // null too; `Number` would make 0 of it.
  const given = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof given === 'number' && !Number.isNaN(given) ? given : null
}
/** As a number, which Android limits to what is round. */
const corner = (value: unknown) => number(value) ?? (/^([5-9]\d|100)%$/.test(String(value)) ? 9999 : null)
const flag = (value: unknown) => (value == null ? null : Boolean(value))
const states = (value: unknown) => {
  // Unset states are dropped rather than made false: {checked: 'mixed', disabled: 1, busy: null}
  // becomes {checked: 'mixed', disabled: true}.
  const known = Object.entries(value ?? {}).filter(([, state]) => state != null)
  return value
    ? Object.fromEntries(known.map(([name, state]) => [name, state === 'mixed' ? state : Boolean(state)]))
    : null
}

type Source = Partial<Record<'uri' | 'width' | 'height', unknown>> | null
/** Android asks each of several for its size. */
const sources = (value: Source[] | null) =>
  (value ?? []).map(source => ({
    ...source,
    uri: typeof source?.uri === 'string' ? source.uri : null,
    width: number(source?.width) ?? 0,
    height: number(source?.height) ?? 0,
  }))

const corners = 'borderRadius borderTopLeftRadius borderTopRightRadius borderBottomLeftRadius borderBottomRightRadius'

const taken: [process: (value: never) => unknown, names: string][] = [
  [text, 'accessibilityHint accessibilityLabel defaultSource nativeID placeholder returnKeyLabel testID'],
  [number, 'elevation fontSize letterSpacing lineHeight maxLength numberOfLines opacity zIndex'],
  [
    number,
    'borderWidth borderTopWidth borderBottomWidth borderLeftWidth borderRightWidth borderStartWidth borderEndWidth',
  ],
  [flag, 'accessible adjustsFontSizeToFit allowFontScaling collapsable disabled focusable selectable'],
  [
    flag,
    'autoCorrect autoFocus caretHidden contextMenuHidden editable multiline secureTextEntry selectTextOnFocus showSoftInputOnFocus',
  ],
  [flag, 'nestedScrollEnabled pagingEnabled scrollEnabled showsHorizontalScrollIndicator showsVerticalScrollIndicator'],
  [states, 'accessibilityState'],
  [sources, 'source'],
]

function take(attributes: Record<string, unknown>, [process, names]: (typeof taken)[number]) {
  // A name that the table lacks is passed over, so one list of names serves every table. An entry
  // that is there is replaced whole, along with any `process` it had.
  for (const name of names.split(' ')) if (attributes[name]) attributes[name] = {process}
}

// Android ends the app over a number for a text or flag, and over a text for a number. Services send either.
if (whichPhone() === 'android') {
  const {style} = everyView.validAttributes
  const others = [input, scroll, wideScroll, picture, configOf(NativeText)].map(config => config.validAttributes)
  for (const attributes of [style, everyView.validAttributes, ...others])
    for (const values of taken) take(attributes, values)
  // Only a plain view also takes "50%" for its corners.
  for (const attributes of others) {
    // A copy, because plain views go on using `style` itself: with `corner` in there, their "50%"
    // would become 9999 and their "20%" null. It is made after the loop above and so already has
    // the other converters.
    const own = {...style}
    take(own, [corner, corners])
    take(attributes, [corner, corners])
    attributes.style = own
  }
}
