/*
 * Takes the institution number, account and password of tab '2' and links to the page for a
 * forgotten password. An edit writes its own field to the store, and the sending code reads all
 * three there, so `onSubmit` carries no values. The keyboard's next key moves down the fields by
 * way of the two refs, and its done key on the password submits.
 */
import {iconJigou as IconJigou} from '@tamo/common/assets/icons/unnamed'
import {codeLogin_style, Field, Glyph, glyphSize, PasswordField} from '@tamo/common/blocks/LoginField'
import {navigationRef} from '@tamo/core/navigation'
import {useLoginStore} from '@tamo/core/sign-in'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {useRef} from 'react'
import {Pressable, StyleSheet, Text, type TextInput, View} from 'react-native'
import {useHandedIn} from './handedIn'
import {loginStyles} from './loginStyles'

export function PasswordLoginForm({onSubmit}: {onSubmit: () => void}) {
  // Held in the store and not in this form, so unmounting it on a change of tab doesn't by itself
  // lose what was typed.
  const {company_id, account, pwd} = useLoginStore(state => state.params.phonePwd)
  const setParams = useLoginStore(state => state.setParams)
  const accountField = useRef<TextInput>(null)
  const passwordField = useRef<TextInput>(null)
  // Its effect runs after each render of this form and does nothing unless the `signIn` knob has
  // raised its flag. Submitting from an effect means the form has already rendered the values that
  // were filled in, and the flag drops before the submit, so the renders that follow don't send
  // again.
  useHandedIn(onSubmit)

  return (
    <>
      <View style={codeLogin_style.rows}>
        <Field
          icon={<IconJigou size={glyphSize} color="black" />}
          placeholder="授权机构号"
          value={company_id}
          onChangeText={company_id => setParams({company_id}, '2')}
          keyboardType="numeric"
          returnKeyType="next"
          onSubmitEditing={() => accountField.current?.focus()}
        />
        <Field
          ref={accountField}
          icon={<Glyph name="yonghu" />}
          placeholder="账号"
          value={account}
          onChangeText={account => setParams({account}, '2')}
          autoComplete="username"
          returnKeyType="next"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <PasswordField
          ref={passwordField}
          placeholder="密码"
          value={pwd}
          onChangeText={pwd => setParams({pwd}, '2')}
          autoComplete="current-password"
          returnKeyType="done"
          onSubmitEditing={onSubmit}
        />
      </View>
      <Pressable
        accessibilityRole="link"
        style={styles.forgotten}
        onPress={() => navigationRef.current?.navigate('ForgetPassWord')}
      >
        <Text style={loginStyles.link}>忘记密码？</Text>
      </Pressable>
    </>
  )
}

const styles = StyleSheet.create({
  forgotten: {alignSelf: 'flex-end', paddingVertical: TOKEN.space_3},
})
