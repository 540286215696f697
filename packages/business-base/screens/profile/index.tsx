/*
 * Puts the profile page together from the person, the certification card, the actions and the
 * links to the agreements. Two loads feed it, the certification status and whether an update
 * waits, and events from elsewhere in the app run them again. The card only asks for the
 * authorisation dialog: the page holds whether it is open, and renders it for administrators
 * alone.
 */
import {useNavigation} from '@react-navigation/native'
import {later} from '@tamo/core/navigation'
import {useLoad} from '@tamo/core/requests'
import {checkCertification} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {on} from '@tamo/phone/events'
import {updates} from '@tamo/remote/updates'
import {useEffect, useState} from 'react'
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Actions} from './Actions'
import {CertificationCard} from './CertificationCard'
import {Person} from './Person'

const AuthAlert = later(() => import('./AuthAlert').then(module => module.AuthAlert))

/** The card has no place for a failure, so the client tells of it. */
const readStatus = (body: {tel?: string}) => checkCertification.data(body)

function AgreementLink({type, text}: {type: 'privacy' | 'user'; text: string}) {
  const navigation = useNavigation()
  return (
    <Pressable accessibilityRole="link" onPress={() => navigation.navigate('Agreement', {type})}>
      <Text style={[styles.small, styles.link]}>{text}</Text>
    </Pressable>
  )
}

/** The page in the home drawer. */
export function Mine() {
  const {top, bottom} = useSafeAreaInsets()
  const {id, tel} = authModel.use(state => state.userInfos)
  // Waits until the user has an id, as the check is about a person who is signed in.
  const status = useLoad(readStatus, {tel}, {enabled: Boolean(id)})
  const update = useLoad(() => updates.checkUpdateForRedDot())
  const [authorising, setAuthorising] = useState(false)

  // What on returns is the effect's clean-up, so a changed again replaces the old listener and
  // doesn't add a second.
  useEffect(() => on('TMSCheckRefresh', status.again), [status.again])
  // Each opening of the drawer asks anew for the status and for the red dot; TMSCheckRefresh
  // concerns the status alone.
  useEffect(() => on('DrawerOpened', status.again), [status.again])
  useEffect(() => on('DrawerOpened', update.again), [update.again])

  return (
    <ScrollView
      // The dialog's buttons count as this view's own: the first tap would only take the keyboard away.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.page, {paddingTop: top, paddingBottom: bottom}]}
    >
      <Person />
      <CertificationCard status={status.data} onAuthorise={() => setAuthorising(true)} />
      <Actions updateWaits={update.data} />
      {status.data?.admin ? <AuthAlert alertShow={authorising} onCancel={() => setAuthorising(false)} /> : null}
      <View style={styles.agreements}>
        <AgreementLink type="privacy" text="《隐私协议》" />
        <Text style={styles.small}>和</Text>
        <AgreementLink type="user" text="《用户协议》" />
      </View>
    </ScrollView>
  )
}

/**
 * flexGrow lets short content fill the screen, and marginTop 'auto' then pushes the agreements to
 * its foot.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1},
  agreements: {flexDirection: 'row', justifyContent: 'center', marginTop: 'auto', paddingVertical: 12},
  // High lines give the links room for a finger.
  small: {color: '#86909C', fontSize: 13, lineHeight: 40},
  link: {color: '#1F84FF'},
})
