/*
 * Builds the services, joins them into one list and serves them on one port. The identity comes
 * first because most of the others take `guarded` or its lookups from it, and the file store is
 * shared by the object storage and the file service. For each call the list is asked from front to
 * back until one service answers. What comes back is the running server together with the handles
 * that let a caller change its behaviour or inspect it.
 */
import type {Settings} from '@tamo/core/settings'
import {createAcademy} from './academy'
import {createActivity} from './activity'
import {createAnnouncements} from './announcements'
import {createApprovals} from './approvals'
import {board} from './board'
import {createCategoryTree} from './categoryTree'
import {createChat} from './chat'
import {createChatFiles} from './chatFiles'
import {createControl} from './control'
import {createCustomerService} from './customerService'
import {createDirectories} from './directories'
import {createESign} from './eSign'
import {createFileService} from './fileService'
import {createFunds} from './funds'
import {createGoods} from './goods'
import {createHelp} from './help'
import {createHome} from './home'
import {type Service, serve} from './http'
import {createIdentity, type Sessions} from './identity'
import {createLayouts} from './layouts'
import {createMessages} from './messages'
import {createNoticeSwitches} from './noticeSwitches'
import {createObjectStorage} from './objectStorage'
import {createOldAccounts} from './oldAccounts'
import {createOldLists} from './oldLists'
import {createOrganizations} from './organizations'
import {createOwnAccounts} from './ownAccounts'
import {createPageServer} from './pageServer'
import {papers} from './papers'
import {createPasswords} from './passwords'
import {createQueryTemplates} from './queryTemplates'
import {createReceipts} from './receipts'
import {createRegions} from './regions'
import {samples} from './samples'
import {screenshotPolicy} from './screenshotPolicy'
import {createShopFiles} from './shopFiles'
import {createShopFloor} from './shopFloor'
import {createStoredFiles} from './storedFiles'
import {createStoreOrders} from './storeOrders'
import {createStores} from './stores'
import {createSupplyChain} from './supplyChain'
import {testPage} from './test-page'
import {webPages} from './webPages'
import {createWidgets} from './widgets'

/**
 * `more` holds services of the caller, and `sessions` the tokens that an earlier identity gave
 * out, so that people stay signed in over a restart.
 */
type Options = {
  settings: Pick<Settings, 'BuildConfig' | 'reviewTel' | 'help'>
  port?: number
  more?: Service[]
  sessions?: Sessions
}

/** The services that the app talks to, with a memory of their own for each call of this function. */
export async function startServices({settings, port = 0, more = [], sessions}: Options) {
  const identity = createIdentity({
    clientSecret: settings.BuildConfig.CLIENT_SECRET,
    reviewTel: settings.reviewTel,
    sessions,
  })
  const control = createControl(identity)
  const pages = createPageServer()
  const stored = createStoredFiles()
  const storage = createObjectStorage(stored)
  // The order counts: where two services know the same path, the earlier one answers and the later
  // is never asked.
  const own = [
    control.service,
    ...identity.services,
    ...createOldAccounts(identity),
    createOwnAccounts(identity),
    ...createESign(identity),
    ...createLayouts(identity),
    createPasswords(identity),
    papers,
    samples,
    createHome(identity),
    createStores(identity),
    createMessages(identity),
    screenshotPolicy,
    createActivity(identity),
    createShopFloor(identity),
    createShopFiles(identity, storage),
    createFunds(identity),
    createCustomerService(identity),
    createHelp(settings.help.chatKey),
    createNoticeSwitches(identity),
    createChat(identity),
    createChatFiles(identity, storage),
    createCategoryTree(identity),
    createOrganizations(identity),
    createGoods(identity),
    createStoreOrders(identity),
    createReceipts(identity),
    createQueryTemplates(identity),
    createWidgets(identity),
    createRegions(identity),
    createDirectories(identity),
    createSupplyChain(identity),
    createOldLists(identity),
    ...createAnnouncements(identity),
    ...createAcademy(identity),
    createApprovals(identity),
    board,
    webPages,
    testPage,
  ]
  // Kept out of `own`, so its replies don't pass through `pages.inserting`; the same holds for the
  // object storage.
  const fileService = createFileService(identity, stored)
  // The caller's services stand first and can therefore replace any answer of those below.
  const server = await serve([...more, pages.service, ...own.map(pages.inserting), fileService, storage.service], port)
  // The files are discarded only when the server has closed, so no request can still be reading or
  // writing them.
  const close = () => server.close().then(stored.discard)
  // `close` has to follow the spread, or the server's own would win and the files would stay.
  return {...server, close, storage, identity, fail: control.fail, trustApp: pages.trustApp}
}
