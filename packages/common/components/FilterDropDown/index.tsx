import {Panel, type PanelProps} from './Panel'

type FilterDropDownProps = Omit<PanelProps, 'onReset' | 'onConfirm'> & {
  onReset?: () => void
  onConfirm?: () => void
  /** "重置" leaves the panel open. */
  isReset?: boolean
}

/** A panel around its caller's filters. It tells of a button first, and closes then. */
export function FilterDropDown({onReset, onConfirm, isReset, ...panel}: FilterDropDownProps) {
  return (
    <Panel
      {...panel}
      onReset={() => {
        onReset?.()
        if (!isReset) panel.setIsShow(false)
      }}
      onConfirm={() => {
        onConfirm?.()
        panel.setIsShow(false)
      }}
    />
  )
}
