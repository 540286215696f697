/*
 * Builds the printer modules for the browser, with one virtual printer for each family. Each
 * module joins its printer's link to the method names, arguments and status codes of that family.
 * The printers keep separate connections, but share one state and one list of printed labels.
 */
import {whichPhone} from '../device'
import {ownLayout} from './ownLayout.web'
import type {PrinterModules} from './types'
import {virtualPrinter} from './virtualPrinter.web'

/**
 * Success is 0 here, as with xinBeiYang, so an answer can't be tested for being truthy.
 */
const hanYin = virtualPrinter({family: 0, connected: 0, refused: -1})
const jiaBo = virtualPrinter({family: 1, connected: true, refused: false})
const zhiKe = virtualPrinter({family: 2, connected: true, refused: false, reconnects: true})
const xinBeiYang = virtualPrinter({family: 3, connected: 0, refused: -1, reconnects: true})

/**
 * Where a family has no code of its own for a low battery, the table repeats its ready code, 0 or
 * 1; print goes ahead in that state too.
 */
const all: PrinterModules = {
  PrintFunction: {
    ...hanYin.link,
    printStatus: hanYin.status({ready: 0, lowBattery: 8, noPaper: 2, coverOpen: 6, noRibbon: 16, notConnected: -1}),
    printPage: record => hanYin.print(ownLayout(record)),
    printPage_customize: hanYin.print,
  },
  GPrintFunction: {
    ...jiaBo.link,
    // This family has no printStatus, so onFail is the one sign that a label didn't come out.
    printPage: (record, onFail) => jiaBo.print(ownLayout(record), onFail),
    printInPage: (record, onFail) => jiaBo.print(ownLayout(record, true), onFail),
    printPage_customize: jiaBo.print,
  },
  ZiCoxPrintFunc: {
    ...zhiKe.link,
    printStatus: zhiKe.status({ready: 0, lowBattery: 0, noPaper: 2, coverOpen: 1, noRibbon: 3, notConnected: 'error'}),
    printPage_customize: zhiKe.print,
  },
  SnbcPrintFunc: {
    ...xinBeiYang.link,
    printStatus: xinBeiYang.status({
      ready: 1,
      lowBattery: 1,
      noPaper: 2,
      coverOpen: 3,
      noRibbon: 4,
      notConnected: null,
    }),
    printPage_customize: xinBeiYang.print,
  },
}

/**
 * Chosen once, when the module loads: anything but Android gets this single family.
 */
export const printers: PrinterModules = whichPhone() === 'android' ? all : {GPrintFunction: all.GPrintFunction}
