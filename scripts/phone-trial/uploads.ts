import type * as Navigation from '../../packages/core/navigation'
import type * as Settings from '../../packages/core/settings'
import type {RoomOf} from './rooms'

type Post = (url: string, frame: object) => void

/** The sheets and the clients behind them load only when a web page asks for an upload. */
export async function tryUploads(roomOf: RoomOf, post: Post, shows: (text: string) => Promise<void>) {
  const {openRoute} = await roomOf<typeof Navigation>('@tamo/core/navigation')
  const {settings} = await roomOf<typeof Settings>('@tamo/core/settings')
  const url = `${settings.apiUrl}/test-page`
  openRoute('baseWebView', {title: '测试页', url})
  await shows('测试页')
  post(url, {method: 'uploadFiles'})
  await shows('从文件夹中选取')
  post(url, {method: 'uploadMixFiles', data: {suffix: ['pdf']}})
  await shows('合同 1.pdf')
}
