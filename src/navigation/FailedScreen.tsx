import {useNavigation} from '@react-navigation/native'
import {PageBody} from '@tamo/common/components/PageBody'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {useEffect} from 'react'

type Again = {again: () => void}

/** In the place of a page, or of a part of one, that could not be drawn. */
export const FailedBody = ({again}: Again) => (
  <PageBody load={{data: undefined, failed: '页面出错了，请重试', again: async () => again()}}>{() => null}</PageBody>
)

/** `titled`: the stack draws the header. */
export function FailedScreen({again, titled}: Again & {titled?: boolean}) {
  const navigation = useNavigation()
  useEffect(() => {
    if (!titled) return
    navigation.setOptions({headerBackVisible: true})
    return () => navigation.setOptions({headerBackVisible: false})
  }, [navigation, titled])
  const body = <FailedBody again={again} />
  return titled ? body : <PageWrapper>{body}</PageWrapper>
}
