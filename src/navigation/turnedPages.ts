import {pagesOverHome, topPage} from '@tamo/core/navigation'
import {useHomeStore} from '@tamo/core/stores'
import {orientation} from '@tamo/phone/orientation'

/** Pages that the phone was turned for, by whomever. */
const turned = new Set<string>()
/** Pages that have been in view. */
const known = new Set<string | undefined>()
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
  const opens = pagesOverHome() > 0 && !known.has(shown)
  known.add(shown)
  if (shown && turned.has(shown) && pagesOverHome()) orientation.toLandscape()
  // An upright phone may be about to turn: a page that opens has asked the system, and nobody else knows yet.
  else if (isTurned || !opens) orientation.toPortrait()
}

// A web page in a tab turns the phone again by itself.
useHomeStore.subscribe((now, before) => {
  if (now.homeTabIndex !== before.homeTabIndex && !pagesOverHome()) orientation.toPortrait()
})
