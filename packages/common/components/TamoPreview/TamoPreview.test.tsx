/*
 * Checks that content given through a ref outlives a render with equal properties and yields to
 * one with changed properties. Both overlays are rendered together, and the number passed to give
 * and shows appears in the picture count and in the shop name.
 */
import {act, render, screen} from '@testing-library/react'
import {createRef} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test} from 'vitest'
import {TamoOpenMap, type TamoOpenMapHandle} from '../TamoOpenMap'
import {TamoPreview, type TamoPreviewHandle} from '.'

const pictures = (count: number) => {
  const urlList = Array.from({length: count}, (_, at) => ({url: `${at}.png`}))
  return {type: 'image', url: '0.png', urlList}
}
const shop = (number: number) => ({point: {longitude: 113, latitude: 23}, name: `${number} 号店`})

test('what the handles were given stays until the content of the properties changes', async () => {
  const preview = createRef<TamoPreviewHandle>()
  const map = createRef<TamoOpenMapHandle>()
  const {rerender} = render(null)
  const give = (number: number) =>
    rerender(
      <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
        <TamoPreview ref={preview} open {...pictures(number)} />
        <TamoOpenMap ref={map} open {...shop(number)} />
      </SafeAreaInsetsContext>,
    )
  const shows = async (number: number) => {
    await screen.findByText(`1 / ${number}`)
    expect(screen.getByText(/号店/).textContent).toBe(`${number} 号店`)
  }

  give(1)
  await shows(1)
  act(() => {
    preview.current?.preview(pictures(3))
    // An empty address isn't a PDF, so this goes to openOutside without touching the held
    // pictures, and the count of 3 must survive it.
    preview.current?.preview({type: 'file', url: null})
    map.current?.openMap(shop(3))
  })
  give(1)
  await shows(3)
  give(2)
  await shows(2)
})
