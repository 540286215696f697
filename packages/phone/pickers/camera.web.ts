/*
 * Takes a photo or a film with the computer's camera and settles one promise with the file. `aim`
 * switches the camera on, `snap` or `film` records, and `review` switches it off and offers to
 * keep the result or to aim again. Each way out leads through `end`, which frees the camera, the
 * preview's address and the screen. The steps run asynchronously, so they check `ended` before
 * they touch anything that `end` has already cleared away.
 */
import {element} from '../react-native/systemLayer'
import {openCameraScreen, shutter, textButton} from './cameraScreen.web'
import {cancelled, pickFailure} from './picked'

const wanted = {video: {facingMode: 'environment', width: {ideal: 1920}}}
/**
 * Cuts minutes and seconds out of the ISO time: 65000 is 1970-01-01T00:01:05.000Z, which gives
 * 01:05. After an hour it starts again at 00:00.
 */
const clock = (milliseconds: number) => new Date(milliseconds).toISOString().slice(14, 19)

let isOpen = false

/** The system's camera, played by the computer's: it takes one photo or film, which the person keeps or takes again. */
export function shoot(films: boolean) {
  // One camera at a time: a second call counts as cancelled and leaves the first alone.
  if (isOpen) return Promise.reject(cancelled())
  isOpen = true

  return new Promise<File>((resolve, reject) => {
    const live = Object.assign(element('video', {}), {muted: true, autoplay: true, playsInline: true})
    const screen = openCameraScreen(() => end(cancelled()))
    const cancel = textButton('取消', () => end(cancelled()))
    let stream: MediaStream | undefined
    let ended = false
    let timer: ReturnType<typeof setInterval> | undefined
    let shown = ''

    function switchOff() {
      clearInterval(timer)
      for (const track of stream?.getTracks() ?? []) track.stop()
    }

    function end(outcome: File | Error) {
      // The first outcome wins, since a cancel, a lost camera and a recorder's error may follow
      // one another.
      if (ended) return
      ended = true
      isOpen = false
      switchOff()
      URL.revokeObjectURL(shown)
      screen.close()
      if (outcome instanceof File) resolve(outcome)
      else reject(outcome)
    }

    async function switchOn() {
      screen.show('正在打开相机…', live, cancel)
      stream = await navigator.mediaDevices.getUserMedia(wanted)
      // The person may have left while the browser was asking.
      if (ended) return switchOff()
      live.srcObject = stream
      await live.play()
      // Stopping a track from code doesn't fire this, so it tells of a camera that went away by
      // itself.
      stream.getVideoTracks()[0].onended = () => end(pickFailure('E_CAMERA_IS_NOT_AVAILABLE'))
      screen.show(films ? '视频' : '照片', live, cancel, films ? shutter('开始录像', film) : shutter('拍照', snap))
    }
    // Also serves to take the picture again, with a new stream, since `review` has stopped the old
    // one. A refused camera ends the whole call with the browser's error.
    const aim = () => void switchOn().catch(end)

    function snap() {
      screen.show('照片', live, cancel)
      const canvas = new OffscreenCanvas(live.videoWidth, live.videoHeight)
      canvas.getContext('2d')?.drawImage(live, 0, 0)
      canvas.convertToBlob({type: 'image/jpeg', quality: 0.92}).then(photo => review(photo, 'jpg'), end)
    }

    function film() {
      const suffix = MediaRecorder.isTypeSupported('video/mp4') ? 'mp4' : 'webm'
      const type = `video/${suffix}`
      const recorder = new MediaRecorder(stream as MediaStream, {mimeType: type})
      const pieces: Blob[] = []
      recorder.ondataavailable = ({data}) => pieces.push(data)
      recorder.onerror = () => end(pickFailure('E_CAMERA_IS_NOT_AVAILABLE'))
      // Also fires when `switchOff` stops the tracks in the middle of a film; `review` then finds
      // `ended` set and does nothing.
      recorder.onstop = () => review(new Blob(pieces, {type}), suffix)
      // A busy computer takes a while to begin, and a film that is stopped before that is empty.
      recorder.onstart = () => {
        if (ended) return
        const began = Date.now()
        screen.show(
          clock(0),
          live,
          cancel,
          shutter('停止录像', () => recorder.stop()),
        )
        timer = setInterval(() => Object.assign(screen.heading, {textContent: clock(Date.now() - began)}), 250)
      }
      screen.show('视频', live, cancel)
      // Hands over a piece each second; `onstop` joins them in the order in which they came.
      recorder.start(1000)
    }

    function review(taken: Blob, suffix: string) {
      if (ended) return
      switchOff()
      // Stopped before its first frame.
      if (!taken.size) return aim()
      const file = new File([taken], `${films ? 'VID' : 'IMG'}_${Date.now()}.${suffix}`, {type: taken.type})
      // Lets go of the previous take, which would otherwise stay in memory each time the person
      // tries again. The last one is released by `end`.
      URL.revokeObjectURL(shown)
      shown = URL.createObjectURL(file)
      const picture = films
        ? Object.assign(element('video', {}), {src: shown, controls: true, autoplay: true, playsInline: true})
        : Object.assign(element('img', {}), {src: shown, alt: '拍到的照片'})
      const keep = textButton(films ? '使用视频' : '使用照片', () => end(file))
      screen.show('预览', picture, textButton('重拍', aim), undefined, keep)
    }

    aim()
  })
}
