/*
 * Fills its parent with a title, a text and one button for each entry of `ways`, drawn with React
 * Native's own views and the theme's colours. The order of `ways` sets the emphasis: the first is
 * a filled button, the later ones are coloured text only. With an empty list just the title and
 * the text remain.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native'
import {colors} from '../constants'

/**
 * `text` is both the label and the React key, so two ways on one page need different texts.
 */
type Way = {text: string; onPress: () => unknown}

/** Covers everything and says what a person can do. Made of next to nothing: whatever else it used may have failed too. */
export const FailurePage = ({title, text, ways}: {title: string; text: string; ways: Way[]}) => (
  <View style={styles.page}>
    <Text accessibilityRole="alert" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    {ways.map(({text, onPress}, place) => (
      <Pressable
        key={text}
        accessibilityRole="button"
        onPress={() => onPress()}
        style={({pressed}) => [styles.button, place === 0 && styles.first, pressed && styles.pressed]}
      >
        <Text style={[styles.label, place === 0 && styles.firstLabel]}>{text}</Text>
      </Pressable>
    ))}
  </View>
)

/**
 * `first` and `firstLabel` belong together: without the fill, the white label would hardly show on
 * the pale page.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: '#F4F5F7',
  },
  title: {color: colors.black, fontSize: 18, fontWeight: '600'},
  text: {marginTop: 12, marginBottom: 24, color: colors.textGrey, fontSize: 14, lineHeight: 22, textAlign: 'center'},
  button: {
    minWidth: 160,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 12,
    paddingHorizontal: 24,
    borderRadius: 22,
  },
  first: {backgroundColor: colors.primary},
  pressed: {opacity: 0.7},
  label: {color: colors.primary, fontSize: 15, fontWeight: '500'},
  firstLabel: {color: colors.white},
})
