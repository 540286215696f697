/** Whoever holds one of these rights sees the board, and the page asks which ones. */
export const boardAuthorities = [100161, 100162, 100178, 100179, 100180, 100181, 100182, 100205]
