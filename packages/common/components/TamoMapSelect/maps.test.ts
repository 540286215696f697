/*
 * Checks the links built for both phones in full, with names and addresses that need encoding or
 * are missing.
 */
import {expect, test} from 'vitest'
import {mapChoices} from './maps'

const distance = {latitude: 30.25, longitude: -120.5}

test('each phone gets its own links, which no name can cut', () => {
  const android = mapChoices('android', {location: 'A&B', pointLocation: '#1 x=2', distance})
  expect(android.map(({link}) => link)).toEqual([
    'androidamap://viewMap?sourceApplication=Orvane&poiname=%231%20x%3D2&lat=30.25&lon=-120.5',
    'baidumap://map/marker?location=30.25,-120.5&title=A%26B&content=%231%20x%3D2&coord_type=gcj02&src=andr.corvexa.tamo',
  ])

  // Without a name, and with an address that was cut in the middle of a character.
  const ios = mapChoices('ios', {location: '', pointLocation: '🏪🏪'.slice(0, 3), distance})
  // The emoji takes two UTF-16 units, so a cut after three leaves one emoji and half of another,
  // which the link drops. decodeURI keeps the expected texts readable.
  expect(ios.map(({link}) => decodeURI(link))).toEqual([
    'iosamap://viewMap?sourceApplication=Orvane&poiname=🏪&lat=30.25&lon=-120.5&dev=0',
    'baidumap://map/marker?location=30.25,-120.5&title=目标位置&content=🏪&coord_type=gcj02&src=ios.corvexa.tamo',
    'http://localhost:8090/apple-maps/?ll=30.25,-120.5&q=🏪&dirflg=driver',
  ])
})
