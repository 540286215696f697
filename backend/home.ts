/*
 * Answers the calls for bookmarks, notices and followed users from memory that lives as long as
 * one `createHome`. Each path goes through `guarded`, so an answer runs only for a call with a
 * good token. Bookmarks are kept per person, while the followed ids are one set for everybody.
 */
import {ok, type Reply, type Service} from './http'
import type {Identity} from './identity'
import {firstBookmarks} from './seed/bookmarks'
import type {Person} from './seed/people'

/** What the home page and the workbench ask for. */
export function createHome({guarded}: Identity): Service {
  const bookmarks = new Map<unknown, string[]>()
  const followed = new Set<unknown>()

  // An emptied list stays empty: `??` falls back to the seed only for a person who has saved
  // nothing.
  const bookmarksOf = ({profile}: Person) => bookmarks.get(profile.id) ?? firstBookmarks(profile.account)
  // Replaces the whole list, so a delete saves what remains of the current one.
  const keepBookmarks = ({profile}: Person, names: string[]): Reply => {
    bookmarks.set(profile.id, names)
    return ok()
  }

  return guarded({
    '/erp/qel.erp.app.loopimage.find': () => ok([]),
    '/erp/qel.erp.app.bookmark.find': (_call, person) => ok(bookmarksOf(person)),
    '/erp/qel.erp.app.bookmark.batchsave': ({body}, person) => keepBookmarks(person, body.names as string[]),
    '/erp/qel.erp.app.bookmark.batchdelete': ({body}, person) =>
      keepBookmarks(
        person,
        bookmarksOf(person).filter(name => !(body.names as string[]).includes(name)),
      ),

    '/erp-mdm/qel.erp.usernotice.page': () => ok([]),
    '/erp-mdm/qel.erp.usernotice.read': () => ok(),

    '/kms/qel.kms.interestuser.save'({body}) {
      followed.add(body.id)
      return ok()
    },
    '/kms/qel.kms.interestuser.delete'({body}) {
      followed.delete(body.id)
      return ok()
    },
    '/kms/qel.kms.interestuser.find': () => ok([...followed]),
    '/kms/qel.kms.interestuser.flag.find': ({body}) => ok(followed.has(body.id)),
  })
}
