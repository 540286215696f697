import type {HasAuthSpec} from '@tamo/core/permissions'
import type {AccountDiyData} from '@tamo/core/requests/endpoints'
import {personal} from '@tamo/core/session'
import type {Given, GivenRecord, GivenValue} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import type {ImageSourcePropType, StyleProp, ViewStyle} from 'react-native'
import {combine} from 'zustand/middleware'
import {readingFields} from '../utilities/storeFields'
import {setters} from './setters'

/** One module of the home page. */
export type HomeModuleEntry = {
  label: string
  key: string
  type?: string
  image?: ImageSourcePropType | string
  isSelect?: boolean
  group?: string
  auth?: HasAuthSpec | (() => boolean)
  customerData?: GivenRecord
  bodyStyle?: StyleProp<ViewStyle>
}

const fields = {
  departList: [] as GivenValue[],
  saleData: {} as GivenRecord,
  homeTabIndex: 0,
  customSaleDataList: [] as GivenValue[],
  accountDiyData: {} as AccountDiyData,
  /** Keys of the modules that this position may add. */
  userComponentData: [] as string[],
  /** Everything that can be arranged. */
  internalDataSource: [] as HomeModuleEntry[],
  /** What is chosen while the layout is being edited. */
  internalSelectData: [] as HomeModuleEntry[],
  defaultCustomModule: [] as HomeModuleEntry[],
  customModuleVersion: '' as number | string,
  /** What the home page shows. */
  customModule: [] as HomeModuleEntry[],
}

/** How many tabs there are to choose from. The home tells; until then it can be any number. */
export const shownTabs = {count: Number.POSITIVE_INFINITY}

const isTab = (index: unknown) => Number.isInteger(index) && Number(index) >= 0 && Number(index) < shownTabs.count

/** Layout and selected tab of the home page; remote screens read and set them too. */
export const useHomeStore = personal(
  create(
    readingFields(
      combine(fields, set => ({
        ...setters(fields, set),
        handleAdd(entry: Given<HomeModuleEntry>) {
          const added = {...(entry as HomeModuleEntry), isSelect: true}
          set(({internalSelectData, internalDataSource}) => ({
            internalSelectData: [...internalSelectData, added],
            internalDataSource: internalDataSource.map(other =>
              other.key === entry.key ? {...other, isSelect: true} : other,
            ),
          }))
        },
      })),
      {homeTabIndex: (index, held) => (isTab(index) ? index : held)},
    ),
  ),
)
