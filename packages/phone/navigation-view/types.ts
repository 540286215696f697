import type {ViewProps} from 'react-native'

/** Only the native view knows its further props. */
export type NavigationViewProps = ViewProps & Record<string, unknown>
