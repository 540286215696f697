import type {ReactNode} from 'react'
import {SheetHeader} from '../../blocks/SheetHeader'
import {BottomUp} from '../BottomUp'

export type PeriodSheetProps<Result> = {
  show: boolean
  setShow: (open: boolean) => void
  /** Gets what the wheels show. */
  handleOk: (result: Result) => void
  /** Where the wheels open: "YYYY-MM", or the year alone. */
  dateStr: string
}

type FrameProps = Omit<PeriodSheetProps<string>, 'dateStr'> & {shown: () => string | undefined; children: ReactNode}

/** The sheet round the wheels of a month or a year. */
export function PeriodSheet({show, setShow, handleOk, shown, children}: FrameProps) {
  const close = () => setShow(false)
  const confirm = () => {
    const period = shown()
    if (period) handleOk(period)
    close()
  }
  return (
    <BottomUp isVisible={show} percent={0.4} onBackdropPress={close}>
      <SheetHeader title="选择年月" onCancel={close} onConfirm={confirm} />
      {children}
    </BottomUp>
  )
}
