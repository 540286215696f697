/** One step of a label, in the keywords and operands of CPCL. Places are dots from the top left corner. */
export type LabelCommand = {
  type: 'printAreaSize' | 'setBold' | 'align' | 'text' | 'printQR' | 'line' | 'inverseLine' | 'box'
  command: string
  value: string[]
}

export type PrinterDevice = {id: string; name?: string}

/** The native module of the 汉印 printers. */
export type PrintModule = {
  /** 0 ready, 8 low battery, 2 and 3 no paper, 6 cover open, -1 and "error" not connected. */
  printStatus(answer: (code: number | string) => void): void
  printPage_customize(commands: LabelCommand[]): void
  /** 0 is connected. */
  connectPage(address: string, answer: (code: number) => void): void
}
