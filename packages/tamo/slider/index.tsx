/*
 * Draws a titled slider with one thumb or, with `range`, two. Both forms hold their value as a
 * pair, so fitting it to the bounds, showing it and storing a move share one path; the single form
 * uses the first number and fills the second with `max`. A move is stored first and then reported
 * as a number or a pair, while the start and end of sliding go straight to the caller. Props that
 * aren't used here reach the slider beneath.
 */
import {RangeSlider, Slider} from '@react-native-assets/slider'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import type {ComponentPropsWithoutRef, ElementType, ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewProps, type ViewStyle} from 'react-native'
import {coverStringAndNodeToNode} from '../text'
import './placeAtTouch'
import {SliderName} from './spokenThumb'
import {type Pair, useValue, within} from './useValue'

export {useValue} from './useValue'

type End = 'low' | 'high'

/**
 * `renderLabel` is told the end, not the number.
 */
type Labels = {min?: number | null; max?: number | null; renderLabel?: (end: End) => ReactNode}

type Told<Value> = Partial<Record<'onChange' | 'onSlidingStart' | 'onSlidingComplete', (value: Value) => void>>

/**
 * These names are taken out of the inherited props, so the types declared here are the only ones a
 * caller sees.
 */
type Held = 'value' | 'range' | 'step' | 'minimumValue' | 'maximumValue' | 'onValueChange' | keyof Told<unknown>

/** What the slider beneath takes, but for what is held here. */
type HandedOn<Beneath extends ElementType> = Omit<ComponentPropsWithoutRef<Beneath>, Held>

/**
 * `range` tells the two forms apart: with true, values and callbacks use pairs, otherwise plain
 * numbers.
 */
type TamoSlideProps = ViewProps &
  Labels & {
    title?: ReactNode
    step?: number
    enabled?: boolean
    /** In the place of the value text. */
    renderTitle?: (shown: Pair) => ReactNode
    /** Without effect. */
    ticks?: unknown
  } & (
    | ({range?: false; value?: number | null; defaultValue?: number | null} & Told<number> & HandedOn<typeof Slider>)
    | ({range: true; value?: readonly number[] | null; defaultValue?: readonly number[] | null} & Told<Pair> &
        HandedOn<typeof RangeSlider>)
  )

export function TamoSlide(props: TamoSlideProps) {
  // The names with an underscore are picked out only to keep them from `others`, which is spread
  // on the slider beneath.
  const {
    title = '标题',
    min: _min,
    max: _max,
    step = 1,
    range = false,
    value,
    defaultValue,
    renderLabel,
    renderTitle,
    onChange: _onChange,
    onSlidingStart: _onSlidingStart,
    onSlidingComplete: _onSlidingComplete,
    ticks: _ticks,
    style,
    ...others
  } = props
  // Null counts as left out too, which a default in the destructuring above would not cover.
  const [min, max] = [props.min ?? 0, props.max ?? 100]
  const [held, setPair] = useValue({defaultValue, value, range, max})
  const pair = held && within(held, min, max)
  const label = useLabel({min, max, renderLabel}, styles.label)
  // A single 30 is shown as `0-30`, a range of 20 and 60 as `20-60`; `renderTitle` gets the same
  // pair. While no value is held, nothing is shown.
  const shown: Pair | undefined = pair && (range ? pair : [0, pair[0]])

  const handleValueChanged = ([low, high]: Pair) => {
    // A drag that the system ends, as when the window loses its focus, comes without a place.
    if (Number.isNaN(low + high)) return false
    setPair([low, high])
    // The check is on `props.range` because only that narrows the union, and with it the type of
    // `onChange`; the destructured `range` would not.
    if (props.range) props.onChange?.([low, high])
    else props.onChange?.(low)
  }
  // Shared by both forms and spread last on them, with the caller's props at its end. These can
  // therefore replace the track, the thumb or the colours, whereas `style` is added to the styles
  // here.
  const slider = {
    minimumValue: min,
    maximumValue: max,
    step,
    trackHeight: normalize(3),
    trackStyle: styles.track,
    CustomThumb: Thumb,
    hitSlop: {left: knob / 2, right: knob / 2},
    style: [styles.slider, holdsFinger, style],
    ...(others as ViewProps),
  }

  // Only a title that is a string is passed on as the slider's name; an element is shown but can't
  // be read as text here.
  return (
    <SliderName value={typeof title === 'string' ? title : ''}>
      <View style={styles.box}>
        <View style={styles.titleRow}>
          {title === '' ? null : coverStringAndNodeToNode(title, styles.title)}
          {shown && coverStringAndNodeToNode(renderTitle ? renderTitle(shown) : shown.join('-'), styles.value)}
        </View>
        {props.range ? (
          <>
            <View style={styles.labelRow}>
              {label('low')}
              {label('high')}
            </View>
            <View style={styles.sliderRow}>
              <RangeSlider
                range={pair}
                minimumRange={0}
                // Else thumbs that have met could be parted in one direction only.
                crossingAllowed
                outboundColor={rail}
                inboundColor={TOKEN.primary_10}
                onValueChange={handleValueChanged}
                onSlidingStart={props.onSlidingStart}
                onSlidingComplete={props.onSlidingComplete}
                {...slider}
              />
            </View>
          </>
        ) : (
          <View style={[styles.sliderRow, styles.labelled]}>
            {label('low')}
            <Slider
              value={pair?.[0]}
              minimumTrackTintColor={TOKEN.primary_10}
              maximumTrackTintColor={rail}
              onValueChange={low => handleValueChanged([low, max])}
              onSlidingStart={props.onSlidingStart}
              onSlidingComplete={props.onSlidingComplete}
              {...slider}
            />
            {label('high')}
          </View>
        )}
      </View>
    </SliderName>
  )
}

/**
 * The first call fixes bounds and style, the second picks the end: with `max` 100, `label('high')`
 * shows 100. A `renderLabel` wins even over a text that is passed in. It calls no hook itself.
 */
export const useLabel =
  ({min, max, renderLabel}: Labels, labelStyle: StyleProp<TextStyle>) =>
  (end: End, text: ReactNode = end === 'low' ? min : max) => (
    <View>{coverStringAndNodeToNode(renderLabel ? renderLabel(end) : text, labelStyle)}</View>
  )

// At an end half of the knob stands out of the slider: `hitSlop` takes those touches on phones, the knob in a browser.
const Thumb = () => (
  <View style={styles.thumb}>
    <View style={styles.knob} pointerEvents="auto" />
  </View>
)

/**
 * The part of the track outside the chosen stretch, in both forms.
 */
const rail = 'rgba(31, 33, 38, 0.10)'
/**
 * Half of it is the slider's margin at each side, which leaves room for a knob standing at an end,
 * and `hitSlop` reaches as far. It has to stand above `styles`, which reads it as the module
 * loads.
 */
const knob = normalize(24)
// A browser would scroll the page under the finger that slides.
const holdsFinger = {touchAction: 'none'} as ViewStyle

/**
 * The thumb is a larger box around the visible knob, as high as the slider, so a finger needn't
 * hit the knob itself.
 */
const styles = StyleSheet.create({
  box: {backgroundColor: '#fff'},
  titleRow: {flexDirection: 'row', alignItems: 'baseline', gap: normalize(4), marginBottom: normalize(8)},
  title: {flexShrink: 1, fontSize: TOKEN.font_size_6, fontWeight: '500', color: TOKEN.grey_10},
  value: {flexShrink: 0, fontSize: TOKEN.font_size_5, color: TOKEN.primary_10},
  labelRow: {flexDirection: 'row', justifyContent: 'space-between', marginBottom: normalize(4)},
  label: {fontSize: TOKEN.font_size_1, color: TOKEN.grey_45},
  sliderRow: {flexDirection: 'row', alignItems: 'center'},
  labelled: {gap: normalize(4)},
  slider: {flex: 1, height: normalize(48), marginHorizontal: knob / 2},
  track: {borderRadius: normalize(2)},
  thumb: {width: normalize(48), height: normalize(48), alignItems: 'center', justifyContent: 'center'},
  knob: {
    width: knob,
    height: knob,
    borderRadius: knob / 2,
    backgroundColor: '#fff',
    boxShadow: '0 1px 5px rgba(31, 33, 38, 0.3)',
  },
})
