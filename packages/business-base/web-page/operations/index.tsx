import type {PageContext, PageService} from '../types'

export function usePageOperations(_: PageContext): PageService {
  return {operations: {}}
}
