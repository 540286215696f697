import {DrawerActions, useNavigation} from '@react-navigation/native'
import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import {PersonHeader} from './PersonHeader'

export function PageWarpper({children}: {children?: ReactNode}) {
  const navigation = useNavigation()
  return (
    <View style={{flex: 1, backgroundColor: TOKEN.bg}}>
      <Pressable role="button" aria-label="我的" onPress={() => navigation.dispatch(DrawerActions.openDrawer())}>
        <PersonHeader>{null}</PersonHeader>
      </Pressable>
      {children}
    </View>
  )
}
