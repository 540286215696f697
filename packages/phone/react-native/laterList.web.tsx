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
      if (List) return
      import('./lists.web').then(drawAgain, error => {
        console.error('The script of the lists could not be read:', error)
        setTimeout(drawAgain, TRY_AGAIN)
      })
    }, [List, attempt])
    return List ? <List {...props} /> : null
  }
