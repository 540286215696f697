import {pagesOverHome, topPage} from '@tamo/core/navigation'
import {useHomeStore} from '@tamo/core/stores'
import {orientation} from '@tamo/phone/orientation'

/** Pages that the phone was turned for, by whomever. */
const turned = new Set<string>()
let shown: string | undefined
let isTurned = false

orientation.follow(landscape => {
  isTurned = landscape
  const page = topPage()
  if (!page) return
  if (landscape) turned.add(page)
  // On the way from one page to the next, it is the old one that takes its landscape back.
  else if (page === shown) turned.delete(page)
})

/** Holds the phone as the page that comes into view has had it: a new one upright, and so the home whenever it shows. */
export function holdPhone() {
  shown = topPage()
  const isHome = !pagesOverHome()
  if (shown && turned.has(shown) && !isHome) orientation.toLandscape()
  // An upright phone may be about to turn: the page has asked the system as it opened, and nobody else knows yet.
  else if (isTurned || isHome) orientation.toPortrait()
}

// A web page in a tab turns the phone again by itself.
useHomeStore.subscribe((now, before) => {
  if (now.homeTabIndex !== before.homeTabIndex && !pagesOverHome()) orientation.toPortrait()
})
