/*
 * Gathers four groups of feature screens through `screensIn` and hands them on as functions, so a
 * group is put together when its function is called.
 */
import type {ScreenGroup} from '@tamo/core/navigation'
import {styles} from '@tamo/theme/base'
import {screensIn} from './screensIn'

const getMineScreen = () => screensIn('mine')
/**
 * The options come after the spread on purpose: they replace the ones that `screensIn` sets.
 */
const getCommonScreen = (): ScreenGroup => ({
  ...screensIn('common'),
  screenOptions: {...styles.headerBar, headerShown: false},
})
const getStagingScreen = () => screensIn('staging')
const getBaseScreen = (): ScreenGroup => ({
  ...screensIn('base'),
  screenOptions: {...styles.headerBar, headerShown: false, headerTitleAlign: 'center'},
})

/** The host's own screens besides those of the catalogue, in their order. */
export const getHeaderScreens = () => [getMineScreen, getCommonScreen, getStagingScreen, getBaseScreen]
