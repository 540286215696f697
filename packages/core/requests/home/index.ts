export * from './calls'
export {noticeServer} from './NoticeServer'
export * from './notices'
