/*
 * Draws the part that direct and group chats share: a scrolling list of messages above a text
 * field with a send button. The caller passes the messages as children and an `onSend`, whose
 * result decides whether the draft is cleared. `Bubble` is the look of a single text message, for
 * the callers to place in the list.
 */
import {TamoButton} from '@tamo/tamo'
import {useSteps} from '@tamo/tamo/held'
import {type ReactNode, useRef, useState} from 'react'
import {ScrollView, StyleSheet, Text, TextInput, View} from 'react-native'

type ConversationProps = {
  heading?: string
  placeholder: string
  /** Completes with whether the text went out; otherwise it stays in the field. */
  onSend: (text: string) => boolean | Promise<boolean>
  children: ReactNode
}

export function Conversation({heading, placeholder, onSend, children}: ConversationProps) {
  const [draft, setDraft] = useState('')
  // The press reads `latest.current` and not `draft`, because a keystroke and a press may be
  // handled before the next draw, when `draft` is still the older text.
  const [latest, type] = useSteps(draft, setDraft)
  // The list jumps to its end both when its content changes size and when its own layout changes,
  // so the newest message stays in view.
  const list = useRef<ScrollView>(null)

  async function send(text: string) {
    // Blank text never reaches `onSend`. The draft is compared with the untrimmed text that was
    // sent: if 明天 goes out and the field has become 明天见 meanwhile, the longer text stays; if it is
    // still 明天, the field empties.
    if (text.trim() && (await onSend(text.trim()))) setDraft(now => (now === text ? '' : now))
  }

  return (
    <>
      <ScrollView
        ref={list}
        contentContainerStyle={styles.list}
        onContentSizeChange={() => list.current?.scrollToEnd()}
        onLayout={() => list.current?.scrollToEnd()}
      >
        {heading ? <Text style={styles.heading}>{heading}</Text> : null}
        {children}
      </ScrollView>
      <View style={styles.foot}>
        <TextInput
          placeholder={placeholder}
          placeholderTextColor="#86909C"
          value={draft}
          onChangeText={type}
          onSubmitEditing={({nativeEvent}) => send(nativeEvent.text)}
          style={styles.field}
        />
        <TamoButton type="primary" size="m" disabled={!draft.trim()} onPress={() => send(latest.current)}>
          发送
        </TamoButton>
      </View>
    </>
  )
}

/**
 * Without `own` the bubble is white and on the left; with it, blue and on the right.
 */
export const Bubble = ({text, own}: {text?: string; own?: boolean}) => (
  <View style={[styles.bubble, own && styles.ownBubble]}>
    <Text style={[styles.text, own && styles.ownText]}>{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  list: {gap: 12, padding: 12},
  heading: {color: '#86909C', fontSize: 12, textAlign: 'center'},
  bubble: {maxWidth: '80%', alignSelf: 'flex-start', padding: 10, borderRadius: 10, backgroundColor: '#fff'},
  ownBubble: {alignSelf: 'flex-end', backgroundColor: '#1A6AFF'},
  text: {color: '#1D2129', fontSize: 15, lineHeight: 22},
  ownText: {color: '#fff'},
  foot: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, backgroundColor: '#fff'},
  field: {flex: 1, minWidth: 0, height: 36, paddingHorizontal: 14, borderRadius: 18, backgroundColor: '#F4F5F7'},
})
