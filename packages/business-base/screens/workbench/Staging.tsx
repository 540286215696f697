/*
 * Joins the menu with the person's rights and hands the result to Tab. Systems, groups and menu
 * each come from the remote configuration, or from the built-in one while that is missing, and
 * sectionsOf turns them into sections. The tab bar gets all sections at once, but the first render
 * draws only those that inFirstWindow lets through; a deferred render adds the rest. One goTo
 * serves the banner and all the cards.
 */
import {applicationFields, systemData, tabBarFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {getApps} from '@tamo/core/common-apps'
import {authModel} from '@tamo/core/session'
import {whichPhone} from '@tamo/phone/device'
import {ScanStr} from '@tamo/phone/scan-str'
import {useDeferredValue, useEffect, useMemo} from 'react'
import {PageWarpper} from '../../tab-frame'
import {SystemCards} from './Card'
import {NoApplications} from './NoApplications'
import {type Section, sectionsOf, workbenchSystems} from './systems'
import {Tab} from './Tab'
import {useGoTo} from './useGoTo'

// The rights come with the sign-in.
const noApplications = '您还没有可以使用的应用\n请联系信息部开通，然后重新登录'

/**
 * Six rows, at four cells to a row.
 */
const CELLS_IN_A_WINDOW = 24

/**
 * A section is drawn when fewer than 24 cells stand before it, so the first one always is.
 * Sections of 10, 20 and 5 cells have 0, 10 and 30 before them: the first two are drawn, the
 * second one whole.
 */
function inFirstWindow(sections: Section[]) {
  let cells = 0
  return sections.filter(section => {
    const inSight = cells < CELLS_IN_A_WINDOW
    cells += section.cells.length
    return inSight
  })
}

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
  // The first frame doesn't wait for the sections that are out of sight.
  const drawn = useDeferredValue(true, false) ? sections : inFirstWindow(sections)
  const goTo = useGoTo()

  useEffect(() => void getApps(), [])
  // Without a dependency list this runs after every render, which includes the one on coming back
  // from another page. With an empty list the scanner would be started at mount alone.
  useEffect(() => {
    if (whichPhone() === 'android') ScanStr.startBoardcast()
  })

  return (
    <PageWarpper isSearch>
      <Tab isSync={false} cacheTab data={sections} goTo={goTo}>
        {drawn.map(({value, showList, apps, cells}) => (
          <Tab.Item key={value} id={value}>
            <SystemCards system={value} showList={showList} apps={apps} cells={cells} goTo={goTo} />
          </Tab.Item>
        ))}
        {sections.length ? null : <NoApplications tips={noApplications} />}
      </Tab>
    </PageWarpper>
  )
}
