import type {DimensionValue} from 'react-native'

// A list in the same column gives way instead.
const rule = document.createElement('style')
rule.textContent = ':has([data-scrolls]) > [data-field] { min-height: auto !important }'
document.head.append(rule)

/** That of the text where this can scroll, or else of the content. */
export const leastHeight = (text: DimensionValue = 'auto') => ({style: {minHeight: text}, dataSet: {field: ''}})
