import Thumb, {type ThumbProps} from '@react-native-assets/slider/dist/components/Thumb'
import {cloneElement, createContext, type ReactElement, use} from 'react'
import type {ViewProps} from 'react-native'

/** What the thumbs of a slider set, in words. */
export const SliderName = createContext('')

const ends = {min: '下限', max: '上限'}
const accessibilityActions = [
  {name: 'increment', label: '增加'},
  {name: 'decrement', label: '减少'},
]

type Drawn = ReactElement<{children: ReactElement<ViewProps>}>

// The slider's package lets nobody else speak for its thumbs, and has English names and percentages for them.
const thumb = Thumb as unknown as {type(props: ThumbProps): Drawn}
const draw = thumb.type

thumb.type = function SpokenThumb(props) {
  const {thumb: end, minimumValue, maximumValue, value} = props
  const name = use(SliderName)
  const box = draw(props)
  const spoken = {
    accessibilityLabel: [name, end && ends[end]].filter(Boolean).join(' ') || undefined,
    // Phones take whole numbers only, and an iPhone makes a share of them where there is no text.
    accessibilityValue: {
      min: Math.floor(minimumValue),
      max: Math.ceil(maximumValue),
      now: Math.round(value),
      text: String(value),
    },
    accessibilityActions,
  }
  return cloneElement(box, {children: cloneElement(box.props.children, spoken)})
}
