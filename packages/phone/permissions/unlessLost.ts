import {appState} from '../app-state'
import {whichPhone} from '../device'

/** In ms. Android answers as soon as the app is in front again. */
const patience = 3000

/**
 * Gives the answer to a request, or nothing where it went astray: Android tells only the last one who asked, which may be
 * a web page or the camera.
 */
export async function unlessLost<Answer>(request: () => Promise<Answer>) {
  // Each request has an answer of its own there.
  if (whichPhone() === 'ios') return request()
  let timer: ReturnType<typeof setTimeout> | undefined
  let stop = () => {}
  const lost = new Promise<undefined>(tell => {
    stop = appState.listen(state => {
      clearTimeout(timer)
      if (state === 'active') timer = setTimeout(tell, patience, undefined)
    })
  })
  try {
    return await Promise.race([request(), lost])
  } finally {
    stop()
    clearTimeout(timer)
  }
}
