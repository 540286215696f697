import {hasRight} from '@tamo/core/permissions'
import type {HomeModuleEntry} from '@tamo/core/stores'

/** Whether the person has the rights that a module asks for. Without them it is neither drawn nor offered. */
export const isAllowed = ({auth}: HomeModuleEntry) => (typeof auth === 'function' ? auth() : !auth || hasRight(auth))
