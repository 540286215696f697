/*
 * Style values for other code to hand on: defaults for the controls of a UI kit, and header
 * options for navigation. Fixed colours stand beside those from the constants, so a change to
 * `colors.primary` reaches the header but not the `primary` scale of `baseTheme`.
 */
import {colors, fonts, normalize} from '../constants'

/**
 * Spread first into the Radio and Checkbox defaults, so that a value listed after it there wins
 * over it.
 */
const box = {colorScheme: 'orange', borderColor: colors.fontd8, borderWidth: 1, _disabled: {bg: colors.fontbb}}

/** Colours, spaces and control defaults for a provider of a base UI kit. */
export const baseTheme = {
  colors: {
    primary: {600: '#1F84FF', 800: '#0077e6'},
    secondary: {600: '#D7D7D7', 800: '#d4d4d4'},
    orange: {600: '#FF7E00', 800: '#f97316'},
    danger: {600: '#FF1F34'},
    success: {600: '#00DB71'},
    warning: {400: '#FF7D01'},
    btnWhite: {600: '#fff', 800: '#f9fafb'},
  },
  space: {1: 5, 2: 10, 3: 15, 4: 20, 5: 25, 6: 30, 7: 35},
  components: {
    Radio: {defaultProps: {...box, _icon: {size: normalize(8)}}},
    Checkbox: {defaultProps: {...box, padding: 0, borderRadius: 'full'}},
    Switch: {defaultProps: {style: {transform: [{scale: 0.7}]}, offTrackColor: colors.bgf4}},
    Input: {defaultProps: {fontSize: fonts.size14}},
    TextArea: {defaultProps: {fontSize: fonts.size14}},
    Divider: {defaultProps: {height: '0.5px', bg: colors.bgf0}},
  },
}

export const styles = {
  /** Header options shared by the screen groups of the root stack. */
  headerBar: {
    headerStyle: {backgroundColor: colors.primary, height: 40},
    headerTitleStyle: {fontSize: fonts.size18},
    headerTintColor: '#fff',
    headerBackTitleVisible: false,
  },
}
