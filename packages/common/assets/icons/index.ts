export {IconFont, type IconFontName} from './IconFont'
export {getIconColor, type IconProps} from './icon'
export * from './named'
export {TamoIcon, type TamoIconName} from './TamoIcon'
