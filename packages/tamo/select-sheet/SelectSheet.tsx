import {useKeyboardTop} from '@tamo/core/hooks'
import type {ComponentProps, ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {TamoPopup} from '../popup'
import {TamoSearch} from '../search'

export type SheetConfig = {
  popupConfig?: ComponentProps<typeof TamoPopup>
  popupHeaderConfig?: ComponentProps<typeof TamoPopup.Header>
  searchPlaceholder?: string
}

type SelectSheetProps = SheetConfig & {
  visible: boolean
  onClose: () => void
  keyword: string
  onSearch: (keyword: string) => void
  /** False or null: no search bar. */
  searchProps?: ComponentProps<typeof TamoSearch> | false | null
  containerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** With less above the keyboard, a sheet that left room for its backdrop would have none for rows. */
const leastRoom = 480

/** The popup of a select field: a header and a search bar above the rows. */
export function SelectSheet({
  visible,
  onClose,
  keyword,
  onSearch,
  searchPlaceholder,
  searchProps = {},
  popupConfig,
  popupHeaderConfig,
  containerStyle,
  children,
}: SelectSheetProps) {
  const cramped = (useKeyboardTop() ?? leastRoom) < leastRoom
  return (
    <TamoPopup
      role="dialog"
      visible={visible}
      onPressOverlay={onClose}
      style={cramped && styles.cramped}
      {...popupConfig}
      onClose={onClose}
    >
      <TamoPopup.Header {...popupHeaderConfig} onClose={onClose} />
      <View style={[styles.body, containerStyle]}>
        {searchProps ? (
          <TamoSearch
            placeholder={searchPlaceholder}
            searchbarStyle={styles.search}
            onChange={onSearch}
            {...searchProps}
            inputConfig={{value: keyword, ...searchProps.inputConfig}}
          />
        ) : null}
        {children}
      </View>
      <TamoPopup.KeyboardShim />
    </TamoPopup>
  )
}

const styles = StyleSheet.create({
  cramped: {maxHeight: '100%'},
  body: {flexGrow: 1, flexShrink: 1, backgroundColor: '#fff'},
  search: {backgroundColor: '#F4F5F7'},
})
