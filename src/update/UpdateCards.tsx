/*
 * Shows the one card of the update dialog that fits the store's status: the offer of a native
 * package, its download, or the restart into a fetched bundle. The cards take no props. They read
 * the store, and their buttons write to it or start a download, the installer or a restart;
 * progress and failures of the download come back through the store and redraw the card.
 * TamoUpdate opens and closes the whole dialog by the store's isShow.
 */
import {BuildConfig, EnvironmentConfig} from '@tamo/core/settings'
import {whichPhone} from '@tamo/phone/device'
import {links} from '@tamo/phone/links'
import {apkUpdateBridge, hotUpdateBridge} from '@tamo/remote/updater'
import {TamoButton} from '@tamo/tamo/button'
import {Boundary, FailurePage} from '@tamo/theme/boundary'
import {colors, fonts, fontWeights} from '@tamo/theme/constants'
import {ModalWindow, showToast} from '@tamo/theme/floating'
import {StyleSheet, Text, View} from 'react-native'
import {ProgressBar} from './ProgressBar'
import {startDownload} from './packageDownload'
import {hide, useUpdateStore} from './store'
import {UpdateIllustration} from './UpdateIllustration'

/**
 * A page that can't be opened ends in a toast with the caller's text, so callers need no catch of
 * their own.
 */
const openDownloadPage = (failure: string) =>
  links.open(EnvironmentConfig.ossDownloadUrl).catch(() => showToast(failure))

/**
 * Makes a press handler of an async action: a rejection ends in the log and in a toast instead of
 * going unhandled.
 */
const attempt = (action: () => Promise<unknown>, failure: string) => () => {
  action().catch(error => {
    console.error(failure, error)
    showToast(failure)
  })
}

/**
 * When it fails, startDownload marks the download as stuck and rejects again, so the person gets
 * this toast and also the card with the retry.
 */
const download = attempt(startDownload, '下载失败，请重试')
const install = attempt(apkUpdateBridge.installApk, '无法打开安装程序')

type CardButtonProps = {text: string; type?: 'primary'; onPress: () => void}

const CardButton = ({text, ...button}: CardButtonProps) => (
  <TamoButton {...button} style={styles.button}>
    {text}
  </TamoButton>
)

type ButtonsProps = {confirm: string; onConfirm: () => void; onCancel?: () => void}

/**
 * Without onCancel the confirming button stands alone, which is how a forced update keeps its card
 * open.
 */
const Buttons = ({confirm, onConfirm, onCancel}: ButtonsProps) => (
  <View style={styles.buttons}>
    {onCancel ? <CardButton text="取消" onPress={onCancel} /> : null}
    <CardButton text={confirm} type="primary" onPress={onConfirm} />
  </View>
)

/**
 * A way round the app's own download and installer. It leaves the store alone, so the card is
 * still there when the person comes back.
 */
function BrowserLink({trouble}: {trouble: string}) {
  return (
    <Text style={styles.help}>
      {trouble}
      <Text accessibilityRole="link" style={styles.link} onPress={() => openDownloadPage('无法打开链接')}>
        浏览器下载
      </Text>
    </Text>
  )
}

function PackageDownload() {
  const {buildVersion, isDownloadComplete, isDownloadStuck, isShowCancel, publish, downloadProgress, totalSize} =
    useUpdateStore()

  // Forgets the progress but deletes no package: a later check finds it again through
  // hasOfferedPackage if its version is still the offered one.
  function cancel() {
    useUpdateStore.setState({isShow: false, isDownloadComplete: false, downloadProgress: 0})
  }

  // The order of the cases matters. A check that finds a ready package sets isDownloadComplete
  // without clearing isDownloadStuck, so completion has to be asked first or the retry would hide
  // the installation.
  function content() {
    if (isDownloadComplete) {
      return (
        <>
          <Text style={styles.status}>本地安装包已就绪，是否直接安装</Text>
          <Buttons confirm="直接安装" onConfirm={install} onCancel={isShowCancel ? cancel : undefined} />
          <BrowserLink trouble="安装遇到问题？尝试跳转" />
        </>
      )
    }
    // Set when a download fails to begin, has stopped, or has given no sign for more than 20
    // seconds. Trying again clears the flag, which brings the bar back.
    if (isDownloadStuck) {
      return (
        <>
          <Text style={styles.status}>下载中断了，请检查网络和手机存储空间后重试</Text>
          <Buttons confirm="重新下载" onConfirm={download} onCancel={isShowCancel ? cancel : undefined} />
          <BrowserLink trouble="下载遇到问题？尝试跳转" />
        </>
      )
    }
    // Only a silent update that may be cancelled gets a button here. With the others the person
    // waits until the download completes or gets stuck.
    return (
      <>
        <Text style={styles.status}>正在更新中，请保持手机屏幕常亮...</Text>
        <ProgressBar label={totalSize} progress={downloadProgress} colors={[colors.blueBg, colors.blue]} />
        {publish === 'silent' && isShowCancel ? <Buttons confirm="后台下载" onConfirm={hide} /> : null}
      </>
    )
  }

  return (
    <>
      <View style={styles.header}>
        <View style={styles.headline}>
          <Text style={styles.news}>发现新版本</Text>
          <Text style={styles.news}>{buildVersion}</Text>
        </View>
        <UpdateIllustration size={88} />
      </View>
      {content()}
    </>
  )
}

function PackageOffer() {
  const {buildVersion, isShowCancel} = useUpdateStore()
  const ios = whichPhone() === 'ios'

  // On iOS this only opens the download page, and the offer stays. Elsewhere the status changes
  // before the download begins, so the progress card is already up when a failure has to show its
  // retry there.
  function start() {
    if (ios) return openDownloadPage('请自行前往应用市场下载')
    useUpdateStore.setState({status: 'ApkDownload'})
    download()
  }

  // The environment changes no more than the label: on iOS both texts lead to the same page.
  return (
    <>
      <Text style={styles.title}>提示</Text>
      <Text style={styles.text}>{`检测到新版本${buildVersion}，请下载安装`}</Text>
      <Buttons
        confirm={ios && BuildConfig.ENV === 'PROD' ? '应用市场下载' : '直接下载'}
        onConfirm={start}
        onCancel={isShowCancel ? hide : undefined}
      />
      <BrowserLink trouble="下载遇到问题？尝试跳转" />
    </>
  )
}

/**
 * This can be put off even when isShowCancel is false, since that flag is about a forced native
 * package.
 */
function RestartOffer() {
  function restart() {
    hide()
    showToast('正在重启')
    hotUpdateBridge.restartApp()
  }
  return (
    <>
      <Text style={styles.title}>提示</Text>
      <Text style={styles.text}>新版本已就绪，是否直接重启?</Text>
      <Buttons confirm="直接重启" onConfirm={restart} onCancel={hide} />
    </>
  )
}

/**
 * A new status needs an entry here, or UpdateCards has no component to draw.
 */
const cards = {ApkDownload: PackageDownload, ApkInstall: PackageOffer, BundleRestart: RestartOffer}

/** What can't be drawn lets nobody past it who has to update. */
function plainCard(_: Error, again: () => void) {
  // Read once, without subscribing. A forced package leaves two buttons, to retry and to use the
  // browser, while a restart can be cancelled here as well.
  const {isShowCancel, status} = useUpdateStore.getState()
  return (
    <FailurePage
      title="发现新版本"
      text="更新内容显示失败，请重试，或通过浏览器下载。"
      ways={[
        {text: '重试', onPress: again},
        {text: '浏览器下载', onPress: () => openDownloadPage('无法打开链接')},
        ...(isShowCancel || status === 'BundleRestart' ? [{text: '取消', onPress: hide}] : []),
      ]}
    />
  )
}

/**
 * The boundary sits inside the window, so the failure page covers the screens behind it just as
 * the card does.
 */
export function UpdateCards() {
  // Subscribes to the status alone, so each step of the progress redraws the inner card and not
  // the window around it.
  const Card = cards[useUpdateStore(state => state.status)]
  return (
    // A window takes the back button from every screen, also from those that come up after it.
    <ModalWindow transparent visible animationType="none" onRequestClose={() => {}}>
      <Boundary fallback={plainCard}>
        <View style={styles.overlay} accessibilityViewIsModal>
          <View style={styles.card}>
            <Card />
          </View>
        </View>
      </Boundary>
    </ModalWindow>
  )
}

/**
 * The card is 80% wide up to 400: 288 on a screen of 360, but 400 on one of 600. A single help
 * line is 36 high and gives back 8 above and below, so it takes up 20.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {width: '80%', maxWidth: 400, gap: 16, padding: 20, borderRadius: 12, backgroundColor: colors.white},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  headline: {flex: 1, gap: 4},
  news: {color: colors.black, fontSize: fonts.size20, fontWeight: fontWeights.bold},
  title: {color: colors.black, fontSize: 17, fontWeight: fontWeights.semiBold, textAlign: 'center'},
  text: {color: colors.blackGray, fontSize: fonts.size14, lineHeight: 22, textAlign: 'center'},
  status: {color: colors.blackGray, fontSize: fonts.size14, lineHeight: 22},
  buttons: {flexDirection: 'row', gap: 12},
  button: {flex: 1},
  // High lines give the link room for a finger.
  help: {marginVertical: -8, color: colors.textGrey, fontSize: fonts.size12, lineHeight: 36, textAlign: 'center'},
  link: {color: colors.primary},
})
