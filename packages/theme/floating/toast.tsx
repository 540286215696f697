/*
 * Draws short texts on the toast layer of the floating store and reads them out through
 * `announce`. `showToast` closes the toast before it by the id in `lastToast`. A standing toast
 * goes the same way under an id of its own, and a timer puts it back once no other toast shows.
 */
import {StyleSheet, Text, View} from 'react-native'
import {colors, fonts} from '../constants'
import {announce} from './announce'
import {floating, floatingStore} from './store'

type ToastKind = 'info' | 'success' | 'fail'
type ToastOptions = {
  duration?: number
  position?: 'top' | 'center' | 'bottom'
  kind?: ToastKind
  id?: string
  /** Takes all touches while it shows. */
  blocking?: boolean
}

/**
 * The empty mark of `info` counts as false in `ToastView`, so no circle is drawn for it.
 */
const marks: Record<ToastKind, string> = {info: '', success: '✓', fail: '!'}

function ToastView({text, kind = 'info', position = 'center', blocking}: ToastOptions & {text: string}) {
  // The outer view covers the whole screen. With `none` touches fall through to the page, with
  // `auto` it takes them. `collapsable={false}` keeps Android from flattening it away.
  return (
    <View collapsable={false} style={[styles.place, styles[position]]} pointerEvents={blocking ? 'auto' : 'none'}>
      <View style={styles.toast} accessibilityRole="alert">
        {marks[kind] ? <Text style={styles.mark}>{marks[kind]}</Text> : null}
        <Text style={styles.text} numberOfLines={12}>
          {text}
        </Text>
      </View>
    </View>
  )
}

/**
 * Stays set after its toast has gone, so `floating.close` may be given an id that no longer shows.
 */
let lastToast: string | false = false

/** A short text over everything. A new one takes the place of the last. */
export function showToast(text: string, {duration = 2000, id, ...look}: ToastOptions = {}) {
  // Closes before it shows: a standing toast that comes back has the same id as before, and
  // closing afterwards would take the new one away.
  if (lastToast) floating.close(lastToast)
  lastToast = floating.show(<ToastView text={text} {...look} />, {layer: 'toast', duration, id})
  announce(text)
}

/**
 * Counts the standing toast itself too, which keeps its timer from showing and announcing it again
 * at every turn.
 */
const isToastShowing = () => floatingStore.getState().entries.some(({layer}) => layer === 'toast')

/**
 * Tells of something that takes its time, until the returned operation is called. Other toasts only interrupt it, and it
 * makes way while `mayShow` is false.
 */
export function showStandingToast(text: string, mayShow = () => true) {
  // A fixed id lets the timer and the returned operation close this toast even when `lastToast`
  // already names another.
  const id = `standing-${text}`
  const show = () => showToast(text, {id, duration: 0})
  show()
  // Looks every 200 ms, so the text is back at most about that long after another toast has left,
  // or after `mayShow` allows it again.
  const timer = setInterval(() => {
    if (!mayShow()) floating.close(id)
    else if (!isToastShowing()) show()
  }, 200)
  return () => {
    // Without this the next turn would find no toast and show the text again.
    clearInterval(timer)
    floating.close(id)
  }
}

/**
 * `place` is a column, so `justifyContent` moves the toast up or down, and its padding of 96 keeps
 * it off the edges. In `mark` the border takes 2 on each side of 28, and the `lineHeight` of 24
 * fills the rest, which centres the sign. Change these three together.
 */
const styles = StyleSheet.create({
  place: {...StyleSheet.absoluteFill, alignItems: 'center', paddingHorizontal: 40, paddingVertical: 96},
  top: {justifyContent: 'flex-start'},
  center: {justifyContent: 'center'},
  bottom: {justifyContent: 'flex-end'},
  toast: {
    maxWidth: 280,
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(29, 33, 41, 0.88)',
  },
  mark: {
    width: 28,
    height: 28,
    marginBottom: 8,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: colors.white,
    color: colors.white,
    fontSize: fonts.size15,
    lineHeight: 24,
    textAlign: 'center',
  },
  text: {color: colors.white, fontSize: fonts.size14, lineHeight: 21, textAlign: 'center'},
})
