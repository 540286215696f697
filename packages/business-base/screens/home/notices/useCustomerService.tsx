/*
 * Supplies a button and its press handler, which opens a chat with the customer service. A press
 * runs the gray check for the user, creates the chat and navigates with its id.
 */
import {useNavigation} from '@react-navigation/native'
import {images} from '@tamo/common/assets'
import {createCustomerService, getGrayByPhone} from '@tamo/core/im'
import {hasRight} from '@tamo/core/permissions'
import {Failure, useSend} from '@tamo/core/requests'
import {authModel, signInNumber} from '@tamo/core/session'
import type {ReactNode} from 'react'
import {Image, StyleSheet} from 'react-native'

/**
 * Gives undefined for a user the gray check leaves out, as well as for a chat without an id.
 */
async function chatId() {
  const user = authModel.state.userInfos
  if (await getGrayByPhone(user)) return (await createCustomerService(String(user.tel ?? '')))?.id
}

/** The floating button of the home's scroll view, for those who may call the customer service. */
export function useCustomerService(): {floatNode?: ReactNode; onClick?: () => void} {
  const navigation = useNavigation()
  const {send, sending} = useSend(async () => {
    // Taken before the first wait, so that a chat begun under one sign-in isn't opened under the
    // next.
    const signIn = signInNumber()
    // An error is logged and turns into undefined, so it ends in the same message as a missing id.
    const id = await chatId().catch(error => console.warn('no chat with the customer service', error))
    if (!id) throw new Failure('服务异常，请重试')
    // A late chat must not cover what the person has opened meanwhile.
    if (signIn === signInNumber() && navigation.isFocused()) navigation.navigate('RemoteAppIm.ChatScreen', {id})
  })
  // Comes after the hooks, which React needs to run in the same order on each render.
  if (!hasRight(['联系客服', '查询'])) return {}
  return {
    floatNode: (
      <Image
        aria-label="联系客服"
        source={images.customerServiceIcon1}
        style={[styles.icon, sending && styles.waiting]}
      />
    ),
    onClick: () => void send(),
  }
}

const styles = StyleSheet.create({icon: {width: 60, height: 60}, waiting: {opacity: 0.5}})
