import {useEffect, useState} from 'react'
import {readLists} from './readLists'

const TRY_AGAIN = 2000

/** Stands for a list in a script that does without them, and fetches it if it is drawn before anybody else has. */
export const laterList = (name: keyof typeof readLists) =>
  function LaterList(props: object) {
    const [attempt, setAttempt] = useState(0)
    const List = readLists[name]
    useEffect(() => {
      const drawAgain = () => setAttempt(attempt + 1)
      if (!List) import('./lists.web').then(drawAgain, () => setTimeout(drawAgain, TRY_AGAIN))
    }, [List, attempt])
    return List ? <List {...props} /> : null
  }
