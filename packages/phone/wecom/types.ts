/** The native module that hands over to WeCom. */
export type OpenWechatModule = {
  /** Opens the customer-service chat of a corporate id. Nothing comes back. */
  openCustomerService(chat: {cropId: string; url: string}): void
}
