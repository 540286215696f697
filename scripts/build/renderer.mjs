/**
 * What a part throws while it is removed, React gives to the next boundary that stays. A page's own goes with the page, and
 * one around all pages would draw them anew. So where a part had a boundary that went along, the error ends there, as one
 * that nobody has caught.
 */
function hadBoundary(part, staying) {
  let above = part.return
  // React has two records of each part, and a removed one may know either.
  while (above && above !== staying && above !== staying.alternate) {
    if (above.type?.getDerivedStateFromError) return true
    above = above.return
  }
  return false
}

const place = /function captureCommitPhaseError\(\s*sourceFiber,\s*nearestMountedAncestor,\s*error\s*\) \{/
const mend = `if ((${hadBoundary})(sourceFiber, nearestMountedAncestor)) return void setTimeout(() => { throw error });`

/** Puts that into React's renderers, for phones and for browsers. */
export default function mendRenderer(code) {
  if (!place.test(code))
    throw new Error('React takes errors of removed parts elsewhere now: scripts/build/renderer.mjs')
  return code.replace(place, start => start + mend)
}

export const isRenderer = file => /[\\/](ReactFabric-|react-dom-client\.)\w+\.js$/.test(file)

/** The bundlers' rule. */
export const renderer = {test: isRenderer, enforce: 'pre', loader: import.meta.filename}
