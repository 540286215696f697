import {applicationFields, systemData, tabBarFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {getApps} from '@tamo/core/common-apps'
import {authModel} from '@tamo/core/session'
import {whichPhone} from '@tamo/phone/device'
import {ScanStr} from '@tamo/phone/scan-str'
import {useEffect, useMemo} from 'react'
import {PageWarpper} from '../../tab-frame'
import {SystemCards} from './Card'
import {sectionsOf, workbenchSystems} from './systems'
import {Tab} from './Tab'
import {useGoTo} from './useGoTo'

/** The workbench: everything that the person may open, one section a system. */
export function Staging() {
  const systems = useRemoteRouteStore(state => state.remoteSystemData) ?? systemData
  const groups = useRemoteRouteStore(state => state.remoteTabBarData) ?? tabBarFields
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  const person = authModel.use(state => state.userInfos)
  const sections = useMemo(
    () => sectionsOf(workbenchSystems(systems, person), groups, menu),
    [systems, person, groups, menu],
  )
  const goTo = useGoTo()

  useEffect(() => void getApps(), [])
  useEffect(() => {
    if (whichPhone() === 'android') ScanStr.startBoardcast()
  })

  return (
    <PageWarpper isSearch>
      <Tab isSync={false} cacheTab data={sections} goTo={goTo}>
        {sections.map(({value, showList, apps, cells}) => (
          <Tab.Item key={value} id={value}>
            <SystemCards system={value} showList={showList} apps={apps} cells={cells} goTo={goTo} />
          </Tab.Item>
        ))}
      </Tab>
    </PageWarpper>
  )
}
