import {useNavigation} from '@react-navigation/native'
import {presentAsker, type RequestOptions, tellOnce, useSend} from '@tamo/core/requests'

export const refusedText = '暂无权限，请联系信息部'

type Call<Data> = {path: string; data(body: object, options: RequestOptions): Promise<Data>}

/** A request that the tap goes on without: a failure is told and gives undefined, an answer without data null. */
export async function attempt<Data>(call: Call<Data>, body: object) {
  const asker = presentAsker()
  try {
    return (await call.data(body, {callerTells: true})) ?? null
  } catch (error) {
    console.warn('opening goes on without', call.path)
    if (asker === presentAsker()) tellOnce(error)
  }
}

/** Opens one row at a time. `isWanted` says after each wait whether the person is still looking at the list. */
export function useOpening<Row>(open: (row: Row, isWanted: () => boolean) => Promise<unknown>) {
  const navigation = useNavigation()
  return useSend(async (row: Row) => {
    const asker = presentAsker()
    const isWanted = () => asker === presentAsker() && navigation.isFocused()
    if (isWanted()) await open(row, isWanted)
  })
}
