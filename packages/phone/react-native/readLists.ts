import type {ComponentType} from 'react'

/** Filled by the lists when their script is read, which every remote application and most screens see to. */
export const readLists: {FlatList?: ComponentType<object>; SectionList?: ComponentType<object>} = {}
