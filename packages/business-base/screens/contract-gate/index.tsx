import {later, ScreenOnItsWay} from '@tamo/core/navigation'
import {type ContractState, checkContractState} from '@tamo/core/requests/endpoints'
import {personal, signInNumber} from '@tamo/core/session'
import {Portal} from '@tamo/theme/floating'
import {create} from 'zustand'

/** The app must not stand open while the gate's script fails to come. */
const Cover = () => (
  <Portal layer="toast" onBack={() => {}}>
    <ScreenOnItsWay />
  </Portal>
)

const Gate = later(() => import('./Gate').then(module => module.Gate), Cover)

/** `content`: a text, or the documents that the gate names. */
const useGate = personal(create(() => ({isShow: false, content: '' as string | ContractState})))

let newestCheck = 0

function ContractGate() {
  const {isShow, content} = useGate()
  return isShow ? <Gate content={content} /> : null
}

/** Locks the app of a franchisee until the contracts are signed. Mounted once by the app's root. */
export const TamoAllTips = Object.assign(ContractGate, {
  show: () => useGate.setState({isShow: true}),
  hide: () => useGate.setState({isShow: false}),
  updateContent: (content: string) => useGate.setState({isShow: true, content}),

  async getIsNeedDialog(phone?: string) {
    if (!phone) return
    const [check, signIn] = [++newestCheck, signInNumber()]
    // The client has told of a failure, and a failure locks nobody out.
    const reply = await checkContractState({phone}).catch(() => undefined)
    if (check !== newestCheck || signIn !== signInNumber() || reply?.code !== 0 || !reply.data) return
    useGate.setState(reply.data.sign === false ? {isShow: true, content: reply.data} : {isShow: false})
  },
})
