/*
 * Draws the modules of the home page in the order of the layout, or skeleton cards while it loads.
 * Each allowed entry sits in a LazyLoadComponent, which holds a placeholder until the module may
 * mount, and inside that in a Slot, which draws the entry. The page passes down its scroll
 * position, and the list subtracts its own offset, so that the position can be compared with
 * places measured inside the list.
 */
import {useNavigation} from '@react-navigation/native'
import type {HomeModuleEntry} from '@tamo/core/stores'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {memo, useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {isAllowed} from '../layout/isAllowed'
import {rowKeys} from '../layout/rowKeys'
import {LazyLoadComponent} from './LazyLoadComponent'
import {SkeletonCard} from './SkeletonCard'
import {Slot} from './Slot'

type ModulesProps = {scrollY: number; customModule?: HomeModuleEntry[]}

// Added once, when the module is first imported; where __TAMO__ is not set, the optional chain
// ends and nothing happens.
globalThis.__TAMO__?.event.addListener('master', (...message) => console.log('接收到消息', ...message))

function Skeletons() {
  // Kept in state, so that the number, from 3 to 8, doesn't change when the skeletons are drawn
  // again.
  const [count] = useState(() => 3 + Math.floor(Math.random() * 6))
  return Array.from({length: count}, (_, card) => <SkeletonCard key={card} />)
}

function Modules({scrollY, customModule = []}: ModulesProps) {
  const navigation = useNavigation()
  // A new record at each layout: a module that grows moves those below it, which find that out when they are drawn.
  const [list, setList] = useState({y: 0})
  // Worked out over the whole layout, entries that aren't allowed included, so that an index means
  // the same in both lists.
  const keys = rowKeys(customModule)

  return (
    <View onLayout={event => setList(event.nativeEvent.layout)}>
      {customModule.map((entry, index) =>
        isAllowed(entry) ? (
          <LazyLoadComponent
            key={keys[index]}
            index={index}
            scrollY={scrollY - list.y}
            placeholder={<SkeletonCard moduleKey={entry.key} />}
          >
            <Slot entry={entry} />
          </LazyLoadComponent>
        ) : null,
      )}
      <Pressable role="button" style={styles.arrange} onPress={() => navigation.navigate('customModule')}>
        <TamoIconfontNew aria-hidden name="mokuai" size={normalize(14)} color={TOKEN.grey_45} />
        <TamoText grey_45>布局调整</TamoText>
      </Pressable>
    </View>
  )
}

/** The modules of the home page. Each load of the layout mounts them anew, and so has them load their data again. */
export const CustomView = memo(function CustomView({loading, ...modules}: ModulesProps & {loading: boolean}) {
  return loading ? <Skeletons /> : <Modules {...modules} />
})

const styles = StyleSheet.create({
  arrange: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_1,
    marginBottom: 24,
    padding: TOKEN.space_2,
    borderWidth: 1,
    borderColor: TOKEN.grey_1,
    borderRadius: TOKEN.border_radius_m,
    backgroundColor: '#fff',
  },
})
