import type {DimensionValue} from 'react-native'

// A list in the same column gives way instead.
const rule = document.createElement('style')
rule.textContent = ':has([data-scrolls]) > [data-field] { min-height: auto !important }'
document.head.append(rule)

/** That of its text where this can scroll, or else that of its content. */
export const leastHeight = (ofText: DimensionValue = 'auto') => ({style: {minHeight: ofText}, dataSet: {field: ''}})
