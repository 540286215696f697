/*
 * Draws one application as a picture with a name, and derives from the workbench store what a tap
 * may do. Outside edit mode the face is a button that opens the site map or hands its route to the
 * caller, and it may carry a tag or a count. In edit mode the face rests, the marks go, and a
 * corner button may add or remove the favourite. Badges subscribe to their own stores, so a new
 * count redraws the badge and not the cell around it.
 */
import {images} from '@tamo/common/assets'
import {useIsNew} from '@tamo/common/components/XApplication/tile'
import type {ApplicationEntry} from '@tamo/common/config/remoteRoute'
import {TamoTag} from '@tamo/common/widgets/TamoTag'
import {addApps, deleteApps} from '@tamo/core/common-apps'
import {bmsModal, useWarningStore, useWorkbenchStore} from '@tamo/core/stores'
import {textIn} from '@tamo/core/utilities'
import {atFirstTap} from '@tamo/theme/floating'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {memo, useMemo} from 'react'
import {Image, StyleSheet, Text, TouchableOpacity, View} from 'react-native'
import {ApplicationPicture} from './ApplicationPicture'
import {openSiteMap, SITE_MAP} from './openSiteMap'

type ApplicationIndexProps = Pick<ApplicationEntry, 'route' | 'image' | 'createTime' | 'source'> & {
  /** "access": one of the person's favourites. */
  type?: 'module' | 'access'
  /**
   * More than a label: it is compared with fixed names to choose the site map and the count
   * badges, so a renamed application loses that behaviour.
   */
  text: string
  onPress(route: string): void
}

/**
 * Looked up by the word that the store selector gives. The verb precedes the name in the button's
 * label: "添加" and "补货" make "添加补货".
 */
const edits = {
  add: {verb: '添加', picture: images.appAddToQuickAccess, change: addApps},
  remove: {verb: '移除', picture: images.appDelete, change: (route: string) => atFirstTap(() => deleteApps(route))},
}

/** One application, as wide as the place that its grid gives it. */
export const ApplicationIndex = memo(function ApplicationIndex({
  type = 'module',
  route,
  image,
  text,
  onPress,
  createTime,
  source,
}: ApplicationIndexProps) {
  // One word, so that a change of the favourites redraws only the cell that it concerns.
  const offer = useWorkbenchStore(({isEdit, quickAccessApps}) => {
    // Comes first, so that outside edit mode a change of the favourites leaves the word, and with
    // it the cell, as it was.
    if (!isEdit) return 'open'
    if (type === 'access') return 'remove'
    // Reached by cells of type "module" alone; one whose route is already a favourite gets no
    // corner button.
    return quickAccessApps.includes(route) ? 'nothing' : 'add'
  })
  const opens = offer === 'open'
  // Stays undefined for "open" and "nothing", which have no entry in the table and no corner
  // button.
  const edit = offer === 'add' || offer === 'remove' ? edits[offer] : undefined
  const isNew = useIsNew(createTime)
  // While picture and name stay the same, this is the same element, so React skips both when a
  // cell merely enters or leaves edit mode.
  const face = useMemo(
    () => (
      <>
        <ApplicationPicture image={image} source={source} style={styles.picture} />
        <Text numberOfLines={2} style={styles.name}>
          {text}
        </Text>
      </>
    ),
    [image, source, text],
  )

  // The corner button is a sibling of the face, not its child: the resting face takes no pointer
  // events, and neither would anything inside it.
  return (
    <View style={styles.cell}>
      <TouchableOpacity
        // A disabled button would keep the browser's mouse and finger from the grid that drags it.
        accessibilityRole={opens ? 'button' : undefined}
        aria-label={text}
        disabled={!opens}
        activeOpacity={0.5}
        onPress={() => (text === SITE_MAP ? openSiteMap() : onPress(route))}
        style={opens ? styles.face : styles.restingFace}
      >
        {face}
        {opens && isNew && <TamoTag tagStyle={styles.tag} textStyle={styles.tagText} />}
        {opens && text === '月度对账单' && <MonthlyBills further={type === 'access'} />}
        {opens && text === '效期检查（新）' && <ExpiryWarnings />}
      </TouchableOpacity>
      {edit && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={edit.verb + text}
          onPress={() => edit.change(route)}
          style={styles.edit}
        >
          <Image source={edit.picture} style={styles.editPicture} />
        </TouchableOpacity>
      )}
    </View>
  )
})

function MonthlyBills({further}: {further: boolean}) {
  const count = bmsModal(state => state.monthCount)
  return <Count content={count} further={further} />
}

function ExpiryWarnings() {
  // A prompt wins over the number: with num 5 and prompt true the badge reads "新预警".
  const content = useWarningStore(({warningObj}) => (warningObj.prompt ? '新预警' : warningObj.num))
  return <Count content={content} />
}

/** Services and remote applications give the content. */
function Count({content, further}: {content: unknown; further?: boolean}) {
  const text = textIn(content)
  // Words pass, because Number gives NaN for them and NaN <= 0 is false. Empty text, "0" and
  // negative numbers show no badge. The same NaN keeps words clear of the limit below, where 1000
  // becomes "999+".
  if (!text || Number(text) <= 0) return null
  return (
    <View style={[styles.corner, further && styles.further]}>
      <View style={styles.count}>
        <Text style={styles.countText}>{Number(text) > 999 ? '999+' : text}</Text>
      </View>
    </View>
  )
}

/**
 * Overlays are placed from the cell's middle by half of this, so they follow the picture at any
 * width. With a side of 48 the count's right margin is -24 - 7 = -31, which ends it 7 beyond the
 * picture.
 */
const side = normalize(48)
/**
 * The overlays have fixed offsets of 0 to 2 from the top, so changing this moves the picture away
 * from under them.
 */
const top = 8
const face = {alignItems: 'center', gap: TOKEN.space_1, paddingTop: top, paddingBottom: TOKEN.space_1} as const

// Badges end at most 10 right of the picture, which the narrowest cell has room for.
const styles = StyleSheet.create({
  cell: {width: '100%'},
  face,
  restingFace: {...face, pointerEvents: 'none'},
  picture: {width: side, height: side},
  name: {paddingHorizontal: 2, fontSize: TOKEN.font_size_2, lineHeight: 16, color: TOKEN.grey_7, textAlign: 'center'},
  tag: {position: 'absolute', top: 1, left: '50%', marginLeft: side / 2 - 26, paddingVertical: 0, paddingHorizontal: 3},
  tagText: {fontStyle: 'italic'},
  corner: {position: 'absolute', top: 2, left: 0, right: '50%', marginRight: -side / 2 - 7, alignItems: 'flex-end'},
  further: {marginRight: -side / 2 - 10},
  count: {minWidth: 16, paddingHorizontal: 4, borderRadius: 8, backgroundColor: TOKEN.red_10},
  countText: {fontSize: 10, lineHeight: 16, color: '#fff', textAlign: 'center'},
  // Leaves the picture's middle to whoever drags it, and has its room for a finger outside.
  edit: {
    position: 'absolute',
    top: 0,
    left: '50%',
    right: 0,
    maxWidth: 36,
    marginLeft: side / 2 - 14,
    paddingLeft: 4,
    paddingBottom: 12,
  },
  editPicture: {width: 20, height: 20},
})
