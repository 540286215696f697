/** One step of a label, in the keywords and operands of CPCL. Places are dots from the top left corner. */
export type LabelCommand = {
  type: 'printAreaSize' | 'setBold' | 'align' | 'text' | 'printQR' | 'line' | 'inverseLine' | 'box'
  command: string
  value: string[]
}

export type PrinterDevice = {id: string; name?: string}

/** What the modules of all four families have. An address is the printer's id on Android, its name on an iPhone. */
export type PrinterLink = {
  /** Connected is 0 with 汉印 and 新北洋, anything truthy with 佳博 and 芝柯. */
  connectPage(address: string, answer: (code: unknown) => void): void
  closePrint(): void
}

export type PrinterStatus = number | string | null

export type StatusModule = PrinterLink & {
  printStatus(answer: (code: PrinterStatus) => void): void
  printPage_customize(commands: LabelCommand[]): void
}

/** The native modules, each absent on a phone that lacks it. `printPage` lays a record out in the module's own way. */
export type PrinterModules = {
  /** 汉印: 0 ready, 8 low battery, 2 and 3 no paper, 6 cover open, -1 and "error" not connected. */
  PrintFunction?: StatusModule & {printPage(record: object): void}
  /** 佳博 has no status, and tells only of failures. */
  GPrintFunction?: PrinterLink & {
    printPage(record: object, onFail: () => void): void
    printInPage(record: object, onFail: () => void): void
    printPage_customize(commands: LabelCommand[], onFail: () => void): void
  }
  /** 芝柯: 0 ready, -1 no status to be had, 2 no paper, "error" not connected. */
  ZiCoxPrintFunc?: StatusModule
  /** 新北洋: 1 ready, 2 no paper, 3 cover up, 4 ribbon used up, null not connected. */
  SnbcPrintFunc?: StatusModule
}
