/*
 * Shows a group's discussion and sends texts into it. `readGroup` loads title, participants and
 * messages in one request, and the page draws from that answer alone: a sent text appears once the
 * group has been read again. Refusals from reading and from sending both pass through `inWords`,
 * so that the service's own words reach the page.
 */
import {PageBody, PageWrapper} from '@tamo/common'
import {chatSend, createAxiosByinterceptors} from '@tamo/core/im'
import {failureOf, useLoad, useSend} from '@tamo/core/requests'
import {StyleSheet, Text, View} from 'react-native'
import {Bubble, Conversation} from './Conversation'

type Document = Record<string, unknown>

/**
 * `senderId` refers to a `userId` among the participants. An `auditCard` message has its content
 * in `data`, the others in `text`.
 */
type Group = {
  title: string
  participants: {userId: string; name: string; role: string}[]
  messages: {id: number; senderId: string; content: {type?: string; text?: string; data?: Document | null}}[]
}

/** The chat service refuses with its whole answer, and its words are in there. */
function inWords(cause: Error | {message?: string}): never {
  // An `Error` goes on as it is; a plain answer such as {message: '不是群成员'} is turned into a
  // failure with that message. As this never returns, `.catch(inWords)` leaves the type of the
  // promise unchanged.
  throw cause instanceof Error ? cause : failureOf(cause, cause.message)
}

const readGroup = (body: {id: string}) => createAxiosByinterceptors().post<Group>('/chat/read', body).catch(inWords)

/** The discussion of an approval; the chat service keeps its messages. */
export function GroupChat({id, tel}: {id: string; tel?: string}) {
  // `again` reads the same group anew; `send` uses it after success and after failure.
  const group = useLoad(readGroup, {id})
  const {send} = useSend(async (text: string) => {
    const sent = chatSend(id, {senderId: tel, type: 'text', content: {text}}).catch(inWords)
    // The message may have arrived, and only its answer got lost. The failure is told meanwhile.
    sent.catch(group.again)
    // The `catch` above hangs on a branch of its own, so a failed send still throws here and skips
    // the reading below.
    await sent
    // Awaited, so the send isn't complete until the new message has been read back.
    await group.again()
  })

  // Until the group is loaded the title is a general one. A message is the person's own when its
  // sender equals `tel`; the others get the sender's name above, which stays blank if the sender
  // is not among the participants.
  return (
    <PageWrapper title={group.data?.title ?? '群聊'} theme="light-content">
      <PageBody load={group} isEmpty={({participants}) => !participants}>
        {({participants, messages}) => (
          <Conversation heading={`群成员：${namesOf(participants)}`} placeholder="请输入消息" onSend={send}>
            {messages.map(({id: key, senderId, content}) => (
              <View key={key} style={styles.message}>
                {senderId !== tel && (
                  <Text style={styles.note}>{participants.find(({userId}) => userId === senderId)?.name}</Text>
                )}
                {content.type === 'auditCard' ? (
                  <AuditCard document={content.data ?? {}} />
                ) : (
                  <Bubble text={content.text} own={senderId === tel} />
                )}
              </View>
            ))}
          </Conversation>
        )}
      </PageBody>
    </PageWrapper>
  )
}

/**
 * An empty array adds nothing in `flatMap`, so robots are left out: 甲, a robot and 乙 give 甲、乙.
 */
const namesOf = (participants: Group['participants']) =>
  participants.flatMap(({name, role}) => (role === 'robot' ? [] : name)).join('、')

/**
 * The keys are looked up in the approval's document, and their order here is the order of the
 * lines on the card.
 */
const fields = {fid: '单据号', start_user_name: '申请人', summary: '事由'}

/**
 * The title falls back on an empty name too, because of `||`; the fields use `??`, so only null or
 * absent values become a dash, and 0 is shown as 0.
 */
const AuditCard = ({document}: {document: Document}) => (
  <View style={styles.card}>
    <Text style={styles.title}>{String(document.process_definition_name || '审批单')}</Text>
    {Object.entries(fields).map(([field, label]) => (
      <View key={field} style={styles.line}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{String(document[field] ?? '-')}</Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  message: {gap: 4},
  note: {color: '#86909C', fontSize: 12},
  card: {width: '84%', gap: 8, paddingBottom: 12, borderRadius: 10, overflow: 'hidden', backgroundColor: '#fff'},
  title: {padding: 12, backgroundColor: '#E8F0FF', color: '#1A6AFF', fontSize: 16, fontWeight: '600'},
  line: {flexDirection: 'row', paddingHorizontal: 12},
  label: {width: 56, color: '#86909C', fontSize: 14, lineHeight: 20},
  value: {flex: 1, color: '#1D2129', fontSize: 14, lineHeight: 20},
})
