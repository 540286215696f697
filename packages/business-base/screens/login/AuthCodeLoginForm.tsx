/*
 * Shows the one field of tab '3', the form that `LoginForm` falls back to when the current tab is
 * neither '1' nor '2'.
 */
import {Field, Glyph} from '@tamo/common/blocks/LoginField'
import {useLoginStore} from '@tamo/core/sign-in'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {StyleSheet, View} from 'react-native'

export function AuthCodeLoginForm({onSubmit}: {onSubmit: () => void}) {
  const authCode = useLoginStore(state => state.params.authCode)
  // The other forms pass an object of fields; this one hands over the bare text, with '3' as its
  // tab.
  const setParams = useLoginStore(state => state.setParams)
  return (
    <View style={styles.row}>
      <Field
        icon={<Glyph oldFont name="yanzhengma" />}
        placeholder="授权码"
        value={authCode}
        onChangeText={text => setParams(text, '3')}
        keyboardType="numeric"
        clear="while-editing"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
    </View>
  )
}

const styles = StyleSheet.create({row: {marginBottom: TOKEN.space_3}})
