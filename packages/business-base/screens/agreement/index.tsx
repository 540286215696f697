/*
 * Shows a legal text as a web page below a native header. The route's `type` selects an entry of
 * `agreementMap`, which gives both the title and the page name that is appended to
 * `settings.agreementUrl`.
 */
import {WebPageBody} from '@tamo/common/blocks/WebPageBody'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import type {ScreenProps} from '@tamo/core/navigation'
import {settings} from '@tamo/core/settings'
import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'

const agreementMap = new Map([
  ['user', {title: '用户协议', page: 'user.html'}],
  ['privacy', {title: '隐私政策', page: 'privacy.html'}],
])

/** One of the two legal texts, before the sign-in and after it. */
export function PrivacyDetail({route}: ScreenProps<'Agreement'>) {
  // Without params the user agreement appears. A type that the map lacks gives undefined, which
  // leaves the header untitled and the body empty.
  const agreement = agreementMap.get(route.params ? route.params.type : 'user')
  return (
    <PageWrapper
      title={agreement?.title}
      theme="light-content"
      headerProps={{containerStyle: styles.header}}
      disabeldKeybordSpacer
    >
      <View style={styles.body}>
        {agreement ? <WebPageBody url={`${settings.agreementUrl}/${agreement.page}`} reading /> : null}
      </View>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  header: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: TOKEN.grey_25},
  body: {flex: 1, backgroundColor: '#fff'},
})
