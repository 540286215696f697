type Shown<Look> = {get(): Look; set(look: Look): void}

/** What a status bar shows: a change at once, and again when the last paint has gone. */
export function looksOn<Look extends object>(shown: Shown<Look>) {
  let unpainted = shown.get()
  let painted: Partial<Look>[] = []
  const repaint = () => shown.set({...unpainted, ...painted.at(-1)})
  return {
    set(part: Partial<Look>) {
      unpainted = {...unpainted, ...part}
      shown.set({...shown.get(), ...part})
    },
    paint(part: Partial<Look>) {
      painted.push(part)
      repaint()
      return () => {
        painted = painted.filter(other => other !== part)
        repaint()
      }
    },
  }
}
