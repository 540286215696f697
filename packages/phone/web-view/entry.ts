import {literal, onlyAt, originOf} from './origins'
import type {Injection} from './types'

/**
 * A document of the page's own origin that leaves the injected values in its storage and makes way for the page, which
 * takes its place in the history. None for pages of other origins.
 */
export function entryTo(url: string, {origins, before}: Injection) {
  const origin = originOf(url)
  if (!origins.includes(origin)) return
  return {
    // No page's address: to go from one to itself loads nothing.
    baseUrl: `${origin}/app-entry`,
    html: `<!doctype html>
<meta charset="utf-8">
<meta name="referrer" content="no-referrer">
<script>${onlyAt(origins, before)}</script>
<script>location.replace(${literal(url)})</script>`,
  }
}
