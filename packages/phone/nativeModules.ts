/*
 * Adds the app's own native modules to React Native's NativeModules type, so that their uses are
 * checked against the types kept beside each feature. Nothing here exists at run time: an optional
 * entry makes callers deal with a build that lacks the module. The test of the native projects
 * reads this declaration as text and compares its names with those used in the code, so each entry
 * needs its indentation of four spaces.
 */
import type {NativeModule} from 'react-native'
import type {Analytics} from './analytics/types'
import type {BluetoothScaleModule} from './bluetooth-scale/types'
import type {BluetoothScannerModule} from './bluetooth-scanner/types'
import type {CrashReporterModule} from './crash-reporter/types'
import type {FeishuLogin} from './feishu/types'
import type {LocationSdk} from './location/types'
import type {ScaleModule} from './network-scale/types'
import type {NetworkSettingsModule} from './network-settings/types'
import type {OneTap} from './one-tap/types'
import type {ScreenRotation} from './orientation/types'
import type {AllFilesCheck, AllFilesRequest} from './permissions/types'
import type {PrinterModules} from './printer/types'
import type {NotificationCenter, PushService, ThirdPush} from './push/service/types'
import type {Push} from './push/types'
import type {RemoteDebugger} from './remote-debugger/types'
import type {ScanStrModule} from './scan-str/types'
import type {ScreenshotSwitch} from './screenshot/types'
import type {FlagPlantModule, SiteMap} from './site-map/types'
import type {HotUpdateModule, PackageUpdateModule} from './updater/types'
import type {VideoPlayer} from './video-player/types'
import type {WeChatLogin, WeChatSdk} from './wechat/types'
import type {OpenWechatModule} from './wecom/types'

/** One that is listened to as well. */
type Emitter<Members> = Members & NativeModule

/**
 * The path has to be that of the module in which React Native declares the interface, or the two
 * declarations don't merge.
 */
declare module 'react-native/Libraries/BatchedBridge/NativeModules' {
  /** The native modules of the app's own. Whatever is called of one stands in its type. */
  interface NativeModulesStatic {
    AMapSdk?: LocationSdk
    /**
     * Single operations may be missing too, so a caller has to check the member as well as the
     * module.
     */
    AnalyticsUtil?: Partial<Analytics>
    CrashReporterModule?: CrashReporterModule
    FeishuLoginBridge?: Emitter<Omit<FeishuLogin, 'listen'>>
    FlagPlantManager?: FlagPlantModule
    GPrintFunction?: PrinterModules['GPrintFunction']
    HoldBluetooth?: BluetoothScaleModule
    MobileAuthManager?: AllFilesCheck
    MtArivaScale?: Emitter<ScaleModule>
    /**
     * Not optional, like UpdateModule: calls compile without a check, and throw where the module
     * is absent.
     */
    NativeHotUpdate: HotUpdateModule
    /**
     * Serves as the source of a NativeEventEmitter; no operations of its own are declared.
     */
    NativeMessageBridge?: NativeModule
    NetworkSettings?: NetworkSettingsModule
    /**
     * EVENTS and addListener are added around the module by the one-tap code.
     */
    OneTapModule?: Emitter<Omit<OneTap, 'EVENTS' | 'addListener'>>
    OpenWechat?: OpenWechatModule
    PrintFunction?: PrinterModules['PrintFunction']
    PushModule?: Emitter<Push & Omit<PushService, 'onOpened'>>
    /**
     * One native module carries two unrelated sets of operations, hence the joined type.
     */
    PushNativeMapManager?: SiteMap & AllFilesRequest
    RemoteDebugger?: RemoteDebugger
    RemoteNotificationCenter?: NotificationCenter
    ScanFeasyBlue?: BluetoothScannerModule
    ScanStr?: ScanStrModule
    ScreenRotateManager?: ScreenRotation
    ScreenShotModule?: ScreenshotSwitch
    SnbcPrintFunc?: PrinterModules['SnbcPrintFunc']
    TAMOAVPlayerBridge?: VideoPlayer
    ThirdPushModule?: ThirdPush
    UpdateModule: PackageUpdateModule
    WeChat?: WeChatSdk
    WeChatLoginBridge?: Emitter<Omit<WeChatLogin, 'addListeners'>>
    ZiCoxPrintFunc?: PrinterModules['ZiCoxPrintFunc']
  }
}
