import type {PageContext, PageService} from '../types'

export function useRoomOperations(_: PageContext): PageService {
  return {operations: {}}
}
