/**
 * Shapes shared by the tabs; keys compare strictly, so `1` is not `'1'`.
 */
export type TabKey = string | number

export type TabRecord = {key: TabKey; title: string}
