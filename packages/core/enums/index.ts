// Whatever the house has no use for is for remote applications.

export * from './business'
export * from './documents'
export * from './looks'
export * from './options'
