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

/** The root of an application that imports all that it has in common with the app. */
export default function SharedRooms() {
  const [state, setState] = useState('正在导入')
  const {ThemeName} = useLocale({})
  const {refreshRouter} = useGetRemoteRoute()

  useEffect(() => {
    Promise.all(Object.values(rooms).map(load => load())).then(
      () => setState('全部导入'),
      error => setState(String(error)),
    )
  }, [])

  return (
    <View style={{paddingTop: 60}}>
      <Text>{state}</Text>
      <Text>{`主题 ${ThemeName}`}</Text>
      <Button title="锁定" onPress={lockBriefly} />
      <Button title="换菜单" onPress={refreshRouter} />
    </View>
  )
}
