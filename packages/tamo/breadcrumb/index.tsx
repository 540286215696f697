import {entriesIn, type GivenList, type GivenRecord} from '@tamo/theme/entries'
import {colors} from '@tamo/theme/foundation'
import {Fragment, type ReactNode} from 'react'
import {type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle} from 'react-native'
import {Path, Svg} from 'react-native-svg'
import {coverStringAndNodeToNode} from '../text'

type Route = {type?: undefined; title?: ReactNode; path?: string | null; onClick?: ((event: object) => void) | null}
type SeparatorEntry = {type: 'separator'; separator?: ReactNode}

type RouteOf<Item> = NoInfer<Exclude<Item, SeparatorEntry>>

type BreadcrumbProps<Item> = {
  items?: GivenList<Item>
  params?: GivenRecord
  /** In the place of an item's title; `paths` has one entry for each of the `routes`. */
  itemRender?(item: RouteOf<Item>, params: GivenRecord, routes: RouteOf<Item>[], paths: string[]): ReactNode
  separator?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** "a", "a/b", "a/b/c"; after a route without a path they begin anew. */
function pathsAlong(routes: Route[]) {
  let before = ''
  return routes.map(({path = ''}) => {
    before = path && before ? `${before}/${path}` : path || ''
    return before
  })
}

const chevron = (
  <Svg width={16} height={16} viewBox="0 0 16 16">
    <Path d="M6.5 4.5L10 8l-3.5 3.5" fill="none" stroke={colors.second} strokeWidth={1.2} strokeLinecap="round" />
  </Svg>
)

/** The way to where one is; the steps before the last lead back. */
export function Breadcrumb<Item extends Route | SeparatorEntry>({
  items: given,
  params = {},
  itemRender,
  separator = chevron,
  style,
}: BreadcrumbProps<Item>) {
  const items = entriesIn<Route | SeparatorEntry>(given)
  const routes = items.filter(item => item.type !== 'separator')
  const paths = pathsAlong(routes)
  return (
    <View style={[styles.row, style]}>
      {items.map((item, place) => {
        if (item.type === 'separator') return <Separator key={place}>{item.separator ?? separator}</Separator>
        const last = place === items.length - 1
        return (
          <Fragment key={place}>
            <Step onClick={last ? undefined : item.onClick}>
              {itemRender ? (
                coverStringAndNodeToNode(
                  itemRender(item as RouteOf<Item>, params, routes as RouteOf<Item>[], paths),
                  styles.title,
                )
              ) : (
                <Text style={[styles.title, !last && styles.link]}>{item.title}</Text>
              )}
            </Step>
            {last || items[place + 1].type === 'separator' ? null : <Separator>{separator}</Separator>}
          </Fragment>
        )
      })}
    </View>
  )
}

const Step = ({onClick, children}: Pick<Route, 'onClick'> & {children: ReactNode}) =>
  onClick ? (
    <TouchableOpacity accessibilityRole="link" activeOpacity={0.7} style={styles.step} onPress={() => onClick({})}>
      {children}
    </TouchableOpacity>
  ) : (
    <View style={styles.step}>{children}</View>
  )

const Separator = ({children}: {children: ReactNode}) => (
  <View style={styles.separator}>{coverStringAndNodeToNode(children, [styles.title, styles.mark])}</View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
  step: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center'},
  separator: {marginHorizontal: 1, alignItems: 'center', justifyContent: 'center'},
  title: {
    flexShrink: 1,
    fontSize: 13,
    lineHeight: 18,
    fontFamily: 'PingFang SC',
    fontWeight: '400',
    color: colors.black,
  },
  link: {color: colors.primary},
  mark: {color: colors.second},
})
