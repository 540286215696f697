import {TamoScrollview} from '@tamo/common/components/TamoScrollview'
import {useHomeStore} from '@tamo/core/stores'
import {useEffect} from 'react'
import {PageWarpper} from '../../tab-frame'
import {useChores} from './chores'
import {CustomView} from './host/CustomView'
import {loadLayout} from './layout/loadLayout'
import {ApkReadyBar, AuthenticationDialog, SmsTaskNotify, useCustomerService} from './notices'

export function Home() {
  const customModule = useHomeStore(state => state.customModule)
  const customerService = useCustomerService()
  useChores()
  useEffect(() => void loadLayout().catch(console.warn), [])

  return (
    <>
      <PageWarpper>
        <TamoScrollview
          {...customerService}
          defaultSide="left"
          newStyle
          floatConfig={{defaultY: 146, nodeWidth: 60, hiddenDistance: 24}}
          contentContainerStyle={{paddingHorizontal: 12}}
        >
          <ApkReadyBar />
          <CustomView customModule={customModule} />
          <AuthenticationDialog />
        </TamoScrollview>
      </PageWarpper>
      <SmsTaskNotify loading={false} />
    </>
  )
}
