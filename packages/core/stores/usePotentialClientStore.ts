/*
 * Holds the filter, the paging total and the chosen records for potential clients, along with the
 * list of clients about to be turned over.
 */
import {authModel, personal} from '@tamo/core/session'
import type {GivenList, GivenRecord, GivenValue} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {recordsIn} from '../utilities/fromOutside'
import {combine} from './combine'
import {setters} from './setters'

const fields = {
  selectParams: {
    step: 'POTENTIAL',
    is_empty: false,
    orders: [{property: 'create_time', direction: 'DESC'}],
  } as GivenRecord,
  total: 0,
  indexTab: '待处理',
  data: {} as GivenRecord,
  id: '' as string | number,
  infosForTurn: [] as GivenRecord[],
  status: [] as GivenValue[],
}

/** Potential clients and their way to becoming clients. */
export const usePotentialClientStore = personal(
  create(
    combine({...fields, turnNormalhouse: [] as GivenRecord[]}, set => ({
      ...setters(fields, set),
      /** Whoever turns a client over follows it, where nobody does yet. */
      setTurnNormalHouse(list: GivenList<GivenRecord>) {
        // The name is read at the time of the call, so a later change of user leaves earlier
        // entries as they are. An empty `follow_by` counts as nobody.
        const {name} = authModel.state.userInfos
        set({
          turnNormalhouse: recordsIn(list).map(client => (client.follow_by ? client : {...client, follow_by: name})),
        })
      },
      // `selectParams` becomes empty here, without the starting step and order; `total`,
      // `indexTab`, `data`, `id` and `infosForTurn` keep their values.
      resetStore: () => set({selectParams: {}, status: [], turnNormalhouse: []}),
    })),
  ),
)
