/*
 * Finds applications by name while the person types and opens the one tapped. The typed text
 * reaches `text` through a debounce of 200 ms, and each drawing works out `found` from it, so
 * there is no stored result that could fall out of step. The systems and the menu to search come
 * from the remote route store.
 */
import {useNavigation} from '@react-navigation/native'
import {KeyboardSpacer} from '@tamo/common/components/KeyboardSpacer'
import {applicationFields, systemData, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {useDebounce} from '@tamo/core/hooks/useDebounce'
import {useOpenRoute} from '@tamo/core/navigation'
import {TamoCell} from '@tamo/tamo/cell'
import {TamoSearch} from '@tamo/tamo/search'
import {TamoText} from '@tamo/tamo/text'
import {colors, TOKEN} from '@tamo/theme/foundation'
import {useState} from 'react'
import {FlatList, StyleSheet, TouchableOpacity, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {ApplicationPicture} from '../../quick-access/ApplicationPicture'
import {NothingFound} from './NothingFound'
import {searchApps} from './systems'

/** Finds the person's applications by name, in every system. */
export function AppSearchScreen() {
  const navigation = useNavigation()
  const open = useOpenRoute()
  // `top` pads the page itself, while `bottom` pads the list's content, so that rows scroll to the
  // screen's edge but the last one can still be moved clear of it.
  const {top, bottom} = useSafeAreaInsets()
  // As long as the store has no systems or no menu, the imported defaults are searched.
  const systems = useRemoteRouteStore(state => state.remoteSystemData) ?? systemData
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  const [text, setText] = useState('')
  // Trimming makes a space after a word no new search: `text` stays equal, so the list, which is
  // keyed by it, keeps its place. Spaces alone count as empty.
  const search = useDebounce((typed: string) => setText(typed.trim()), 200)
  // An empty text gives an empty list without a notice; `NothingFound` shows only when a real
  // search has no match.
  const found = text ? searchApps(text, systems, menu) : []

  // Cancel goes back only while the page is in focus, so a second tap during the way back doesn't
  // leave another page too. Rows are keyed by position, so two results with the same name or route
  // can't clash.
  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <TamoSearch
        placeholder="搜索应用名"
        onChange={search}
        inputConfig={{autoFocus: true}}
        searchbarStyle={styles.bar}
        extend={
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.cancel}
            onPress={() => navigation.isFocused() && navigation.goBack()}
          >
            <TamoText font_size_4>取消</TamoText>
          </TouchableOpacity>
        }
      />
      <FlatList
        // Other results start at their top.
        key={text}
        data={found}
        keyExtractor={(_, at) => String(at)}
        initialNumToRender={15}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{paddingBottom: bottom}}
        ListEmptyComponent={text ? NothingFound : null}
        renderItem={({item, index}) => (
          <TamoCell
            titleExtra={<ApplicationPicture image={item.image} source={item.source} style={styles.picture} />}
            title={
              <View style={styles.names}>
                <TamoText font_size_4>{item.name}</TamoText>
                {item.systemName ? (
                  <TamoText font_size_2 grey_7>
                    {item.systemName}
                  </TamoText>
                ) : null}
              </View>
            }
            aria-label={[item.name, item.systemName].join(' ').trim()}
            divider={index < found.length - 1}
            onPress={() => open(item.route)}
          />
        )}
      />
      <KeyboardSpacer />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  bar: {backgroundColor: TOKEN.bg},
  cancel: {alignSelf: 'stretch', justifyContent: 'center', paddingLeft: TOKEN.space_3},
  picture: {width: 36, height: 36, marginRight: TOKEN.space_2},
  names: {gap: 2},
})
