/*
 * Calls every loader in the rooms list at once and merges what the modules export into one object.
 * The screen's text tells whether all of them have arrived or which error came first. Each merged
 * member that looks like a store then gets a component of its own that reads from it.
 */
import {Loading} from '@tamo/common/components/Loading'
import {useGetRemoteRoute} from '@tamo/common/config/remoteRoute'
import {useLocale} from '@tamo/tamo/theme'
import {useEffect, useState} from 'react'
import {Button, Text, View} from 'react-native'
import rooms from '../../src/rooms'

function lockBriefly() {
  Loading.show()
  setTimeout(Loading.hide, 1000)
}

type Store = (pick: (state: unknown) => object) => object

/**
 * Being a function isn't enough, since components and hooks are functions too; getState tells a
 * store apart.
 */
const isStore = (member: unknown): member is Store => typeof member === 'function' && 'getState' in member

/** Applications pick several fields of a store at once. */
function PickedFields({useStore}: {useStore: Store}) {
  // The selector builds a new object at each call, so two results are never identical, even for an
  // unchanged state.
  useStore(state => ({state}))
  return null
}

/** The root of an application that imports all that it has in common with the app. */
export default function SharedRooms() {
  const [state, setState] = useState('正在导入')
  const [members, setMembers] = useState({})
  const {ThemeName} = useLocale({})
  const {refreshRouter} = useGetRemoteRoute()

  useEffect(() => {
    Promise.all(Object.values(rooms).map(load => load())).then(
      modules => {
        // Where two modules export the same name, the later one wins.
        setMembers(Object.assign({}, ...modules))
        setState('全部导入')
      },
      error => setState(String(error)),
    )
  }, [])

  return (
    <View style={{paddingTop: 60}}>
      <Text>{state}</Text>
      <Text>{`主题 ${ThemeName}`}</Text>
      {Object.entries(members).map(
        ([name, member]) => isStore(member) && <PickedFields key={name} useStore={member} />,
      )}
      <Button title="锁定" onPress={lockBriefly} />
      <Button title="换菜单" onPress={refreshRouter} />
    </View>
  )
}
