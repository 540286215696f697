import type {Service} from './http'

const files: Record<string, object[]> = {
  '/api/userWhiteList.json': [{id: '105', account: 'zhouhm'}],
  '/api/pageBlackList.json': [{path: '/salary/detail', name: '工资条'}],
}

/** The people who may take screenshots, and the web pages that forbid them. */
export const screenshotPolicy: Service = ({path}) => (Object.hasOwn(files, path) ? {body: files[path]} : undefined)
