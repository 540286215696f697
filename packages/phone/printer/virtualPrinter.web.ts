/*
 * Imitates the native module of one printer family. connectPage has to find a printer before
 * status or print can see anything but "notConnected"; status then translates the state into the
 * family's codes, and print adds the label to the shared list. The device and its connection
 * belong to one call of virtualPrinter, while the printer's state and the labels are common to
 * all.
 */
import {connectable, inReach, type NearDevice} from '../bluetooth/around.web'
import {type PrinterState, printedLabels, printerState} from './records.web'
import type {LabelCommand, PrinterLink, PrinterStatus} from './types'

const [answerTime, connectTime, kept] = [100, 300, 20]

type State = PrinterState | 'notConnected'

type Family = {
  family: number
  connected: unknown
  refused: unknown
  /** Takes a lost connection up again by itself. */
  reconnects?: boolean
}

/** The printer as the module of one family reaches it. */
export function virtualPrinter({family, connected, refused, reconnects}: Family) {
  let device: NearDevice | undefined
  let lost = false
  let closings = 0

  const find = (address: string) => connectable(address, near => near.kind === 'printer' && near.family === family)

  // A lost connection is noticed only when someone asks. It then stays lost, even with the printer
  // back in reach, until connectPage succeeds again or, in a family that reconnects, the printer
  // can be found.
  function state(): State {
    if (!device) return 'notConnected'
    if (!inReach(device.id)) lost = true
    else if (reconnects && find(device.id)) lost = false
    return lost ? 'notConnected' : printerState.get()
  }

  const link: PrinterLink = {
    connectPage(address, answer) {
      // A closePrint during the 300 ms of waiting changes the count, and the attempt is refused
      // instead of connecting after the close.
      const before = closings
      setTimeout(() => {
        const found = before === closings ? find(address) : undefined
        // A failed attempt leaves an earlier connection as it was.
        if (found) [device, lost] = [found, false]
        answer(found ? connected : refused)
      }, connectTime)
    },
    closePrint() {
      closings++
      device = undefined
    },
  }

  return {
    link,
    status: (codes: Record<State, PrinterStatus>) => (answer: (code: PrinterStatus) => void) =>
      void setTimeout(() => answer(codes[state()]), answerTime),
    print(steps: LabelCommand[], onFail?: () => void) {
      // A low battery still prints. In any other state the label is dropped, and only a caller
      // with onFail hears of it.
      if (['ready', 'lowBattery'].includes(state()))
        printedLabels.set([{printer: device?.name ?? '', steps}, ...printedLabels.get()].slice(0, kept))
      else if (onFail) setTimeout(onFail, answerTime)
    },
  }
}
