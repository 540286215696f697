/*
 * Shows a message in a white card; flexGrow 0 and an automatic basis keep it from claiming
 * leftover height, and 64 above and below give it room.
 */
import {EmptyBox} from '@tamo/tamo/empty-box'
import {colors} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'

/** Stands where cards of applications would. */
export const NoApplications = ({tips}: {tips: string}) => (
  <EmptyBox tips={tips} containerStyle={styles.empty} contentStyle={styles.sign} />
)

const styles = StyleSheet.create({
  empty: {flexGrow: 0, flexBasis: 'auto', paddingVertical: 64, borderRadius: 8, backgroundColor: colors.white},
  sign: {height: 'auto', marginTop: 0},
})
