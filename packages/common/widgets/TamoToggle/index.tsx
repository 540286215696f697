/*
 * Holds the current choice of a segmented toggle itself, so a press shows at once, even if the
 * owner never answers it.
 */
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {useEffect, useState} from 'react'
import {blueLook, Segments, type ToggleItem, type ToggleLook} from './Segments'

type TamoToggleProps<Item extends ToggleItem> = {
  toggleList: GivenList<Item>
  /** The value that becomes current whenever it changes. */
  dateType?: Item['value']
  onChange?: (item: Item, wasCurrent: boolean) => void
  isWhite?: boolean
}

const blue: ToggleLook = {...blueLook, activeTextColor: '#1F84FF'}
const white: ToggleLook = {
  ...blue,
  toggleBoxStyle: {backgroundColor: colors.greyBg},
  inActiveBgColor: colors.greyBg,
  inActiveTextColor: colors.textGrey,
}

export function TamoToggle<Item extends ToggleItem>({
  toggleList: given,
  dateType,
  onChange,
  isWhite,
}: TamoToggleProps<Item>) {
  const toggleList = entriesIn(given)
  const [chosen, setChosen] = useState(dateType)
  // Only a changed `dateType` overrides a press. While the owner goes on passing the old value,
  // the pressed item stays current.
  useEffect(() => setChosen(dateType), [dateType])
  // With an empty list this is undefined, and `Segments` then draws nothing.
  const current = toggleList.find(({value}) => value === chosen) ?? toggleList[0]
  return (
    <Segments
      items={toggleList.map(item => ({...item, active: item === current}))}
      look={isWhite ? white : blue}
      onPress={index => {
        const item = toggleList[index]
        setChosen(item.value)
        // `current` still belongs to the render before the press, so pressing the marked item
        // again reports true.
        onChange?.(item, item === current)
      }}
    />
  )
}
