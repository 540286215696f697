export {PageBody} from '@tamo/tamo/page-body'
