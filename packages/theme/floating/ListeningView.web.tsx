import {View} from 'react-native'
import type {ListeningViewProps} from './ListeningView'

/** The library's views don't take the event. */
export const ListeningView = ({onChange, ...view}: ListeningViewProps) => (
  <div style={{display: 'contents'}} onChange={onChange}>
    <View {...view} />
  </div>
)
