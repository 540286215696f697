/** A button of the test page: the operation that it asks for, its data, and a note where one operation has several. */
export type Sample = [method: string, data?: unknown, note?: string]

/** A part of the test page. */
export type Section = {title: string; samples: Sample[]; html?: string}
