/*
 * Lays out the login page and decides what stands in its middle: the account list while the
 * store's `isLogin` is set, the form otherwise. The header's arrow and the system's back button
 * share `stepBack`, which undoes one of those states at a time. The page also joins the agreement
 * modal to the code form: `sendMeg` reaches through the ref to send the message that was waiting.
 */
import {useIsFocused} from '@react-navigation/native'
import {useAliOnepass, useLoginStore} from '@tamo/core/sign-in'
import {onBackPress} from '@tamo/phone/back-button'
import {statusBar} from '@tamo/phone/status-bar'
import {normalize} from '@tamo/theme/constants'
import {SafeAreaBottomView} from '@tamo/theme/safe-area'
import {useEffect, useRef} from 'react'
import {Image, ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {readAgreement} from './agreement'
import type {CodeLoginHandle} from './CodeLoginForm'
import {LoginForm} from './LoginForm'
import {AgreementModel, LoginAccountChooser, LoginFooter, readyFaces, TitleHeader} from './laterParts'
import {loginStyles} from './loginStyles'
import {pictures} from './pictures'
import {useAboveKeyboard} from './useAboveKeyboard'

/** Leaves the list of accounts or the question for a phone; false on the plain form. */
function stepBack() {
  const {isLogin, verifyStatus, setIsLogin, setCurTab, setVerifyStatus} = useLoginStore.getState()
  if (isLogin) setIsLogin(false)
  else if (verifyStatus) {
    // A phone to verify leads back to the password tab, '2'; other statuses lead to the phone tab,
    // '1'.
    setCurTab(verifyStatus === 'verify' ? '2' : '1')
    setVerifyStatus(null)
  }
  // These are the values read before the setters ran, so the result is true exactly when there was
  // something to leave.
  return isLogin || Boolean(verifyStatus)
}

export function LoginScreen() {
  const choosing = useLoginStore(state => state.isLogin)
  const focused = useIsFocused()
  // Runs from the header's arrow when `stepBack` has returned false, that is, on the plain form,
  // where there is nothing to go back to.
  const {init: offerOneTap} = useAliOnepass(false)
  const {top} = useSafeAreaInsets()
  const codeForm = useRef<CodeLoginHandle>(null)
  const {scrollProps, content, fields} = useAboveKeyboard()

  useEffect(() => statusBar.setTransparent(), [])
  useEffect(readyFaces, [])
  // Listens just while the page has the focus, so a page opened above it doesn't have its back
  // presses taken by `stepBack`.
  useEffect(() => (focused ? onBackPress(stepBack) : undefined), [focused])

  function sendMeg() {
    useLoginStore.getState().setIsNeedSend(false)
    // The ref is null while another tab or the account list is shown, and then nothing is sent.
    codeForm.current?.agreeCountdownfn()
  }

  return (
    <View style={loginStyles.content}>
      <Image source={pictures.bg} resizeMode="cover" style={loginStyles.content_bg} />
      <ScrollView
        {...scrollProps}
        contentContainerStyle={styles.tall}
        keyboardShouldPersistTaps="handled"
        bounces={false}
      >
        <View ref={content} collapsable={false} style={styles.tall}>
          <View style={{height: top + normalize(44)}}>
            <TitleHeader detailPage onBack={() => stepBack() || offerOneTap()} />
          </View>
          {choosing ? <LoginAccountChooser /> : <LoginForm ref={codeForm} fieldsRef={fields} />}
          <LoginFooter />
        </View>
      </ScrollView>
      <SafeAreaBottomView style={styles.strip} />
      <AgreementModel sendMeg={sendMeg} setPrivacyAgreement={readAgreement} />
    </View>
  )
}

/**
 * Growing to at least the window's height gives the footer spare room to be pushed down into,
 * while longer content still scrolls.
 */
const styles = StyleSheet.create({tall: {flexGrow: 1}, strip: {backgroundColor: '#fff'}})
