import {Alert} from '../react-native/Alert.web'
import {cancelled} from './picked'

type Choice = {types: string[]; multiple?: boolean; reason?: string}

/** The computer's file dialog. With a `reason`, the person is told it first. */
export const chooseFiles = ({types, multiple = false, reason}: Choice) =>
  new Promise<File[]>((resolve, reject) => {
    // A browser knows no iPhone's identifiers, such as "public.movie".
    const accept = types.every(type => /^[^*]+\//.test(type)) ? types.join() : ''
    const input = Object.assign(document.createElement('input'), {type: 'file', accept, multiple, hidden: true})
    const end = () => {
      input.remove()
      if (input.files?.length) resolve([...input.files])
      else reject(cancelled())
    }
    input.onchange = input.oncancel = end
    // Outside the document it may be collected while its dialog is open.
    document.body.append(input)

    // Without a fresh press the browser opens nothing, and doesn't say so.
    if (!reason && navigator.userActivation?.isActive !== false) return input.click()
    const buttons = [
      {text: '取消', style: 'cancel' as const, onPress: end},
      {text: '选择', onPress: () => input.click()},
    ]
    Alert.alert('选择文件', reason, buttons, {cancelable: true, onDismiss: end})
  })
