import {afterDoubleTap} from './afterDoubleTap'

let deaf = false

/** For what other tiles or rows move up to: the second tap of a double one, which would hit the next, does nothing. */
export function atFirstTap(act: () => void) {
  if (deaf) return
  deaf = true
  afterDoubleTap(() => {
    deaf = false
  })
  act()
}
