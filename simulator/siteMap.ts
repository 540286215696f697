import {button, element, row, section} from './elements'

type SiteMapKnobs = {
  siteMap?(): {screen: string; record: {token?: string}} | undefined
  askFollowUp?(data: string): void
}

const followUp = {business_plan_id: 5301, business_name: '科技园商圈'}

/** Shows what the native map was last opened with, and lets it ask for a follow-up record. */
export function siteMapKnobs(frame: HTMLIFrameElement) {
  // The map's knobs are there once a home has been shown.
  const phone = () => (frame.contentWindow as {phone?: SiteMapKnobs} | null)?.phone
  const handed = element('p', {style: 'overflow-wrap: anywhere'})

  function show() {
    const opened = phone()?.siteMap?.()
    handed.textContent = opened
      ? `${opened.screen}：${JSON.stringify({...opened.record, token: opened.record.token && '***'})}`
      : '地图尚未打开'
  }
  return section(
    '插旗地图',
    row(
      button('查看地图收到的记录', show, 'quiet'),
      button('地图请求写跟进', () => phone()?.askFollowUp?.(JSON.stringify(followUp))),
    ),
    handed,
  )
}
