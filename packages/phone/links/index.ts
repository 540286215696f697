/*
 * Wraps React Native's Linking: the start link, later links as bare addresses, and opening once
 * openable has prepared the address.
 */
import {Linking} from 'react-native'
import {openable} from './openable'
import type {Links} from './types'

export const links: Links = {
  initial: () => Linking.getInitialURL(),
  listen(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url))
    return () => subscription.remove()
  },
  open: async address => void (await Linking.openURL(openable(address))),
}
