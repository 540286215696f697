import {useEffect, useState} from 'react'
import {useFollow} from '../held'

/** In ms. */
const PATIENCE = 1000

type Reports = {
  /** What the owner hasn't told back yet. */
  open: {number?: number}[]
  /** The last one shows in the place of the owner's number. */
  stand: boolean
}

const none: Reports = {open: [], stand: false}

/** An emptied field may come back as 0. */
const tells = (value?: number, reported?: number) => value === reported || (reported === undefined && !value)

/**
 * The number of a field whose owner may be late. What was typed stands until the owner has told the last report back, or
 * a number that was never reported.
 */
export function useLateNumber(value?: number) {
  const [reports, setReports] = useState(none)
  const {open, stand} = reports
  const last = open.at(-1)

  useFollow(value, () => {
    const place = open.findIndex(({number}) => tells(value, number))
    setReports({open: open.slice(place + 1), stand: stand && place >= 0})
  })

  useEffect(() => {
    if (!last) return
    const timer = setTimeout(() => setReports(none), PATIENCE)
    return () => clearTimeout(timer)
  }, [last])

  const stands = ({open, stand}: Reports) => stand && open.length > 0 && !tells(value, open.at(-1)?.number)
  return {
    number: stands(reports) ? last?.number : value,
    note: (number: number | undefined, typed: boolean) =>
      setReports(before => ({open: [...before.open, {number}], stand: typed || stands(before)})),
  }
}
