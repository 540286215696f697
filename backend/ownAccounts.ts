/*
 * Lets people look up the accounts on their own phone, and refuses when the phone or account id
 * sent is not theirs.
 */
import {ok, refuse} from './http'
import {accountOf, type Identity} from './identity'
import type {Person} from './seed/people'

const recordOf = (person: Person) => ({
  ...accountOf(person),
  account_type: person.profile.user_type,
  enable_delivery_center: person.profile.store?.enable_delivery_center,
  enable_organization: person.profile.store?.enable_organization,
})

/** The accounts that share the signed-in person's phone, with the ticket that signs any of them in. */
export const createOwnAccounts = ({guarded, withPhone, ticketFor}: Identity) =>
  guarded({
    '/idaas/idaas/login.account.find'({body}, person) {
      const {id, tel} = person.profile
      // Ids are compared as text, so 105 and '105' agree.
      if ((body.phone_number ?? '') !== tel || String(body.account_id) !== String(id)) {
        return refuse(403, '只能查询本人的账号')
      }
      // Without a phone there is nothing to share, so the list holds just this person.
      const persons = tel ? withPhone(tel) : [person]
      return ok({account_user_list: persons.map(recordOf), auth_ticket: ticketFor(persons), grant_type: 'auth_ticket'})
    },
  })
