import {
  NavigationContainer,
  NavigationIndependentTree,
  type NavigationProp,
  type RouteProp,
  useNavigation,
} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {PageWrapper} from '@tamo/common'
import {FlatList, Pressable, StyleSheet, Text, View} from 'react-native'
import type {RemoteScreenProps} from '../types'

type Order = {id: string; goods: string; quantity: number; state: string}
type Routes = {List: undefined; Detail: {order: Order}}

const orders: Order[] = [
  {id: 'DH20261226001', goods: '鲜牛奶 950ml', quantity: 24, state: '待收货'},
  {id: 'DH20261226002', goods: '全麦吐司 400g', quantity: 36, state: '配送中'},
  {id: 'DH20261225017', goods: '低脂酸奶 200g', quantity: 60, state: '已完成'},
]

const Stack = createNativeStackNavigator<Routes>()

/** Keeps a stack of its own inside the host's screen, on the navigation that both share. */
export default function StoreOrder({navigation}: RemoteScreenProps) {
  return (
    <NavigationIndependentTree>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          {/* The first of its screens has nothing to go back to but the host's. */}
          <Stack.Screen name="List">{() => <List onBack={navigation.goBack} />}</Stack.Screen>
          <Stack.Screen name="Detail" component={Detail} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}

function List({onBack}: {onBack(): void}) {
  const navigation = useNavigation<NavigationProp<Routes>>()
  return (
    <PageWrapper title="门店订货单" theme="light-content" onBack={onBack}>
      <FlatList
        data={orders}
        keyExtractor={order => order.id}
        contentContainerStyle={styles.list}
        renderItem={({item: order}) => (
          <Pressable
            accessibilityRole="button"
            style={({pressed}) => [styles.card, pressed && styles.pressed]}
            onPress={() => navigation.navigate('Detail', {order})}
          >
            <View style={styles.line}>
              <Text style={styles.id}>{order.id}</Text>
              <Text style={styles.state}>{order.state}</Text>
            </View>
            <Text style={styles.goods}>
              {order.goods} × {order.quantity}
            </Text>
          </Pressable>
        )}
      />
    </PageWrapper>
  )
}

function Detail({route}: {route: RouteProp<Routes, 'Detail'>}) {
  const {id, goods, quantity, state} = route.params.order
  return (
    <PageWrapper title="订单详情" theme="light-content">
      <View style={styles.list}>
        <View style={styles.card}>
          <Text style={styles.id}>{id}</Text>
          <Text style={styles.goods}>商品：{goods}</Text>
          <Text style={styles.goods}>数量：{quantity}</Text>
          <Text style={styles.goods}>状态：{state}</Text>
        </View>
      </View>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  list: {padding: 12, gap: 10},
  card: {padding: 14, borderRadius: 8, backgroundColor: '#fff'},
  pressed: {opacity: 0.7},
  line: {flexDirection: 'row', justifyContent: 'space-between'},
  id: {fontSize: 15, fontWeight: '600', color: '#1D2129'},
  state: {fontSize: 13, color: '#1A6AFF'},
  goods: {marginTop: 8, fontSize: 14, color: '#4E5969'},
})
