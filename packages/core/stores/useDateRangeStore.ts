import {dayjs} from '@tamo/core/dates'
import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import type {StateCreator} from 'zustand'
import {readingFields} from '../utilities/storeFields'

type DateRangeState = {dateArr: string[]; setDateArr: (dateArr: string[] | null) => void}

let today = ['', '']

/** The range chosen last on the date screen; today until one is. */
export const useDateRangeStore = personal(
  create(
    readingFields<StateCreator<DateRangeState>>(set => ({
      get dateArr() {
        const day = dayjs().format('YYYY-MM-DD')
        // The same list all day long, so that nobody who reads it takes it for a change, unless someone wrote into it.
        if (String(today) !== `${day},${day}`) today = [day, day]
        return today
      },
      setDateArr: dateArr => set({dateArr: dateArr ?? []}),
    })),
  ),
)
