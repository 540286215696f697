import {pagesOverHome, topPage} from '@tamo/core/navigation'
import {useHomeStore} from '@tamo/core/stores'
import {orientation} from '@tamo/phone/orientation'

/** Pages that the phone was turned for, by whomever. */
const turned = new Set<string>()
let shown: string | undefined

orientation.follow(landscape => {
  const page = topPage()
  if (!page) return
  if (landscape) turned.add(page)
  // On the way from one page to the next, it is the old one that takes its landscape back.
  else if (page === shown) turned.delete(page)
})

/** Holds the phone as the page that comes into view has had it: a new one upright, and so the home whenever it shows. */
export function holdPhone() {
  shown = topPage()
  if (shown && turned.has(shown) && pagesOverHome()) orientation.toLandscape()
  else orientation.toPortrait()
}

// A web page in a tab turns the phone again by itself.
useHomeStore.subscribe((now, before) => {
  if (now.homeTabIndex !== before.homeTabIndex && !pagesOverHome()) orientation.toPortrait()
})
