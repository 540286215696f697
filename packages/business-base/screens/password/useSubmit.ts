import {type StackActionType, useNavigation, useRoute} from '@react-navigation/native'
import {useSend} from '@tamo/core/requests'
import {useRef} from 'react'

/** Sends a page's form; `steps` complete with the way on. Locked from the tap on, and free again only after a failure. */
export function useSubmit<Input = void>(steps: (input: Input) => Promise<StackActionType>) {
  const navigation = useNavigation()
  const {key} = useRoute()
  const done = useRef(false)
  const {send, sending} = useSend(async (input: Input) => {
    if (done.current) return
    const leave = await steps(input)
    done.current = true
    // Names the page: the person may have left it meanwhile, and then the one on top is another.
    navigation.dispatch(stack => ({...leave, source: key, target: stack.key}))
  })
  return {submit: send, sending}
}
