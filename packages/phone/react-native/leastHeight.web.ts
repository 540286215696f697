/** That of the content. */
export const leastHeight = () => 'auto' as const
