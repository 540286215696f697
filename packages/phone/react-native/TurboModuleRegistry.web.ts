/** Libraries look their native modules up while they load; in the browser they then call none of them. */
export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing: () => ({}),
}
