/*
 * Draws a row of buttons, one for each key of `among`, and reports the key that is pressed. The
 * owner keeps the choice and passes it back as `chosen`, which marks its button.
 */
import {TamoButton, TOKEN} from '@tamo/tamo'
import {StyleSheet, View} from 'react-native'

type ChoicesProps<Name> = {among: Record<Name & string, unknown>; chosen: Name; onChoose: (name: Name) => void}

/** For samples that fill the page, and so are shown one at a time. */
export function Choices<Name extends string>({among, chosen, onChoose}: ChoicesProps<Name>) {
  // Only the keys of `among` are used, as label and as answer, in the object's own order.
  // `Object.keys` gives plain strings, hence the cast back to `Name`.
  return (
    <View style={styles.row}>
      {(Object.keys(among) as Name[]).map(name => (
        <TamoButton
          key={name}
          size="s"
          square
          type={name === chosen ? 'ghost' : 'default'}
          onPress={() => onChoose(name)}
        >
          {name}
        </TamoButton>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: TOKEN.space_1,
    paddingHorizontal: TOKEN.space_3,
    paddingBottom: TOKEN.space_2,
    backgroundColor: '#fff',
  },
})
