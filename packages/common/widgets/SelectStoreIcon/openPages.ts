import {authModel, type StoreRecord, useSignInNumber} from '@tamo/core/session'
import {useStoreListStore} from '@tamo/core/stores'

/** The open pages with a switcher, the uppermost last. Each keeps its stores while another lies over it. */
const pages: {stores?: StoreRecord[]}[] = []

const show = (stores: StoreRecord[]) => useStoreListStore.getState().setStoreList(stores)

const ownStore = () => [{...authModel.state.userInfos.store} as StoreRecord]

// The list has been emptied for the next person by now.
useSignInNumber.subscribe(() => {
  for (const page of pages) page.stores = undefined
  if (pages.length) show(ownStore())
})

/** A page begins with the stores of the one below, or else with the person's own. Returns the operation that closes it. */
export function openPage() {
  const {storeList} = useStoreListStore.getState()
  const below = pages.at(-1)
  if (below) below.stores = storeList
  const page = {}
  pages.push(page)
  if (!storeList.length) show(ownStore())

  return () => {
    const uppermost = pages.at(-1) === page
    pages.splice(pages.indexOf(page), 1)
    // A replaced page closes below the one that has taken its place.
    if (uppermost) show(pages.length ? (pages.at(-1)?.stores ?? ownStore()) : [])
  }
}
