import {type Call, ok, type Service} from './http'
import type {Identity} from './identity'
import {widgetAnswers} from './seed/widgets'

export const turnOf = ({body}: Call) => ((Number(body.operator_store_id) || 1) - 1) % 4

/** What the business systems tell their cards on the home page, for the store that asks. */
export const createWidgets = ({guarded}: Identity): Service =>
  guarded(
    Object.fromEntries(
      Object.entries(widgetAnswers).map(([path, answer]) => [
        path,
        (call: Call) => ok(answer(turnOf(call), new Date())),
      ]),
    ),
  )
