export * from './business'
export * from './documents'
export * from './looks'
export * from './options'
