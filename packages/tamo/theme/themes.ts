/**
 * Plain colour tables, put together by spreading shared parts into the themes. The default and
 * blue themes have the same seven blues, and `onColour` gives blue, orange and green the same
 * text, arrow and search bar colours. The shades `primary8` to `primary10` stand in the default
 * theme alone, so code that draws other themes can't count on them.
 */
const blues = {
  primary1: '#F3F7FF',
  primary2: '#E8F0FF',
  primary3: '#96C5FF',
  primary4: '#6CA9FF',
  primary5: '#438BFF',
  primary6: '#1A6AFF',
  primary7: '#104ED2',
}

/** On the coloured ground that all themes but the default one have. */
const onColour = {
  textPrimary: '#ffffff',
  arrowColor: 'rgba(255, 255, 255, 0.65)',
  searchbarBg: 'rgba(255, 255, 255, 0.25)',
  searchbarText: 'rgba(255, 255, 255, 0.65)',
}

/** What each theme adds to the shared palette. */
export const ownColours = {
  default: {
    ...blues,
    primary8: '#0835A6',
    primary9: '#032179',
    primary10: '#00114D',
    textPrimary: '#000000',
    arrowColor: '#86909C',
    searchbarBg: '#ffffff',
    searchbarText: '#86909C',
  },
  blue: {...blues, ...onColour},
  orange: {
    primary1: '#FFF4E8',
    primary2: '#FEDFC1',
    primary3: '#FCC89A',
    primary4: '#F9A163',
    primary5: '#F9924E',
    primary6: '#F87428',
    primary7: '#CD5519',
    ...onColour,
  },
  green: {
    primary1: '#EEFFF0',
    primary2: '#BCEEC2',
    primary3: '#93DCA0',
    primary4: '#6FCB82',
    primary5: '#50B968',
    primary6: '#34A853',
    primary7: '#229143',
    ...onColour,
  },
}
