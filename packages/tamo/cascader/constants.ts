export const CASCADER_CONSTANTS = {
  SCREEN_HEIGHT_RATIO: 0.8,
  ICON_SIZE_RATIO: 0.75,
  /** For callers that cut a list of their own: the cascader shows every hit. */
  MAX_SEARCH_RESULTS: 100,
  DEFAULT_TITLE: '标题标题',
  DEFAULT_PLACEHOLDER: '搜索内容',
} as const

export const DEFAULT_FIELD_NAMES = {label: 'label', value: 'value', children: 'children', isLeaf: 'isLeaf'}

export const LABEL_CLICK_ACTION = {DRILL: 'drill', SELECT: 'select'} as const
