/*
 * Takes the user from a tap to the page where they certify themselves, opened directly or copied
 * for a browser. The loading sign covers only the request and is gone before the question appears.
 */
import {confirm} from '@tamo/common/components/confirm'
import {Loading} from '@tamo/common/components/Loading'
import {certify, certifySupplier} from '@tamo/core/requests/endpoints'
import {authModel, signInNumber} from '@tamo/core/session'
import {clipboard} from '@tamo/phone/clipboard'
import {links} from '@tamo/phone/links'
import {showToast} from '@tamo/theme/floating'

async function offer(link: string) {
  const open = await confirm({title: '是否跳转认证链接?', cancelText: '一键复制'})
  if (open) return links.open(link).catch(() => showToast('无法打开链接'))
  // Leaving without a choice gives undefined; the remaining answer is the cancel button, which
  // copies here.
  if (open === undefined) return
  clipboard.copy(link)
  showToast('复制成功，请去浏览器粘贴打开')
}

/** Fetches the link under which the signed-in person proves who they are, and offers it. */
export async function startCertification() {
  const {tel, user_type} = authModel.state.userInfos
  const signIn = signInNumber()
  Loading.show()
  const call = user_type === 'SUPPLIER' ? certifySupplier : certify
  const page = await call.data({tel, end_point: 'H5'}).finally(Loading.hide)
  // If somebody else signed in during the request, the link isn't theirs and is dropped.
  if (signIn !== signInNumber()) return
  if (page?.console_url) void offer(page.console_url)
  else showToast('数据有误')
}
