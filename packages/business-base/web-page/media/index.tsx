import type {PageContext, PageService} from '../types'

export function useMediaOperations(_: PageContext): PageService {
  return {operations: {}}
}
