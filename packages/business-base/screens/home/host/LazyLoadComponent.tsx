import {usePlace} from '@tamo/tamo/tabs/usePlace'
import {PlaceContext} from '@tamo/theme/floating'
import {type ReactNode, useContext, useEffect, useState} from 'react'
import {Dimensions, type LayoutRectangle, View} from 'react-native'

type LazyLoadProps = {
  /** Of the module in the layout. */
  index: number
  /** How far the list is scrolled. */
  scrollY: number
  placeholder: ReactNode
  children: ReactNode
}

const windowHeight = Dimensions.get('window').height
const NEAR = 200
/** The page is drawn, or a scroll has moved on, before a module begins its work. */
const DELAY = 250

const isNear = ({y, height}: LayoutRectangle, scrollY: number) =>
  y - NEAR <= scrollY + windowHeight && y + height + NEAR >= scrollY

/** Mounts the first module at once, any other when it has come near the window. What is mounted stays. */
export function LazyLoadComponent({index, scrollY, placeholder, children}: LazyLoadProps) {
  // On an iPhone a hidden tab has its full size.
  const {shown} = useContext(PlaceContext)
  const [place, setPlace] = useState<LayoutRectangle>()
  const [visible, setVisible] = useState(false)
  const [mounted, setMounted] = useState(false)
  if (!mounted && index === 0) setMounted(true)
  if (!visible && shown && place && isNear(place, scrollY)) setVisible(true)

  // Behind another tab every module is told to be at the top, and without width.
  const frame = usePlace(({nativeEvent: {layout}}) => !visible && layout.width > 0 && setPlace(layout))

  useEffect(() => {
    if (!visible) return
    const timer = setTimeout(() => setMounted(true), DELAY)
    return () => clearTimeout(timer)
  }, [visible])

  return (
    <View onLayout={frame.onLayout} ref={visible ? undefined : frame.ref}>
      {mounted ? children : placeholder}
    </View>
  )
}
