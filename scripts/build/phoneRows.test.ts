import {expect, test} from 'vitest'
import {chooseVersion} from '../../packages/remote/versions/rules'
import {withVersion} from './phoneRows'

test('each app keeps the applications that were built along with it, with a gray rule as well as without', () => {
  const first = withVersion('A', ['3.1.0'])
  const rows = withVersion('C', ['3.3.0', '3.3.1'], withVersion('B', ['3.2.0'], first))
  const versions = ['3.0.0', '3.1.0', '3.2.0', '3.3.0', '3.3.1'].flatMap(appVersion =>
    [false, true].map(gray => chooseVersion(rows, {branch: 'prod', appVersion}, gray)),
  )
  expect(versions.join('')).toBe('AAAABBCCCC')
})
