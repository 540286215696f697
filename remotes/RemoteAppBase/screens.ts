/*
 * Maps the name of each screen to a function that imports its module, so a module is asked for
 * only when its function is called. Every key equals its file's name, and the paths are written
 * out as literals, which lets a bundler find them. `satisfies Screens` checks the map against that
 * type yet keeps the exact keys for whoever imports it.
 */
import type {Screens} from '../types'

/** Every control of the two kits in every state, a screen for each family. */
export default {
  Kit: () => import('./Kit'),
  KitText: () => import('./KitText'),
  KitButtons: () => import('./KitButtons'),
  KitInputs: () => import('./KitInputs'),
  KitNumbers: () => import('./KitNumbers'),
  KitAlerts: () => import('./KitAlerts'),
  KitSheets: () => import('./KitSheets'),
  KitLists: () => import('./KitLists'),
  KitSearchLists: () => import('./KitSearchLists'),
  KitLayout: () => import('./KitLayout'),
  KitPage: () => import('./KitPage'),
  KitTabs: () => import('./KitTabs'),
  KitTabViews: () => import('./KitTabViews'),
  KitAnchors: () => import('./KitAnchors'),
  KitDragging: () => import('./KitDragging'),
  KitStores: () => import('./KitStores'),
  KitChoices: () => import('./KitChoices'),
  KitWheels: () => import('./KitWheels'),
  KitCards: () => import('./KitCards'),
  KitFigures: () => import('./KitFigures'),
  KitNavigation: () => import('./KitNavigation'),
  KitTable: () => import('./KitTable'),
  KitSign: () => import('./KitSign'),
  KitSignDemo: () => import('./KitSignDemo'),
} satisfies Screens
