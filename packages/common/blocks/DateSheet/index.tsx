import {cs} from '@tamo/common/styles'
import {useRef} from 'react'
import {BottomUp} from '../../components/BottomUp'
import {SheetHeader} from '../SheetHeader'
import {MomentWheels, type MomentWheelsHandle, type MomentWheelsProps} from './MomentWheels'

type DateSheetProps = MomentWheelsProps & {
  visible?: boolean
  title?: string
  /** Also for a tap beside the sheet. */
  onCancel: () => void
  /** Gets what the wheels show. */
  onConfirm: (moment: string) => void
}

/** Asks for a day, or for a day and a time. Its owner opens and closes it. */
export function DateSheet({visible, title, onCancel, onConfirm, ...props}: DateSheetProps) {
  const wheels = useRef<MomentWheelsHandle>(null)
  return (
    <BottomUp isVisible={visible} percent={0.34} onBackdropPress={onCancel}>
      <SheetHeader
        title={title}
        confirmStyle={cs.bold}
        onCancel={onCancel}
        onConfirm={() => {
          if (wheels.current) onConfirm(wheels.current.shown())
        }}
      />
      {visible ? <MomentWheels ref={wheels} {...props} /> : null}
    </BottomUp>
  )
}
