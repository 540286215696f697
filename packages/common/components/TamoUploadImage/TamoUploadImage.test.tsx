/*
 * Opens the upload sheet with a replaced camera or document picker, presses rows by their label
 * and checks what reaches the caller's callbacks. Saving and alerts are replaced too, so a test
 * can also assert that neither happened. Each test sets the outcome of the picker it needs before
 * it presses.
 */
import {savePicture} from '@tamo/core/media'
import {pickers} from '@tamo/phone/pickers'
import {cancelled, pickFailure} from '@tamo/phone/pickers/picked'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {beforeEach, expect, test, vi} from 'vitest'
import {$modalAlert} from '../ModalAlert'
import {TamoUploadImage, type TamoUploadImageProps} from './index'

vi.mock('@tamo/core/media', () => ({savePicture: vi.fn(async () => {})}))
vi.mock('../ModalAlert', () => ({$modalAlert: vi.fn()}))

const camera = vi.spyOn(pickers, 'openCamera')
const shot = {path: 'file:///1.jpg', mime: 'image/jpeg', size: 1}
const handleUploadImage = vi.fn()
// Several tests compare complete call lists, so calls left from an earlier test would break them.
beforeEach(() => void vi.clearAllMocks())

const open = (props: TamoUploadImageProps = {}) =>
  render(
    <SafeAreaProvider
      initialMetrics={{frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}}
    >
      <TamoUploadImage visible handleUploadImage={handleUploadImage} {...props} />
    </SafeAreaProvider>,
  )
/**
 * The async act lets the promises started by the press settle before the test goes on to its
 * assertions.
 */
const press = (label: string) => act(async () => void fireEvent.click(screen.getByText(label)))

// With cameraPick the folder row is left out even for uploadType "file". A custom list replaces
// the built-in rows, its null entry is dropped, and a value that isn't an array falls back to the
// standard list. The cancel row comes last in every case.
test.each<[object, string]>([
  [{}, '拍照,从相册选取'],
  [{needSave: true, uploadType: 'file'}, '拍照,拍照并保存,从相册选取,从文件夹中选取'],
  [{needSave: true, uploadType: 'file', cameraPick: true}, '拍照,拍照并保存,拍摄,从相册选取'],
  [{cameraPick: true, customPickList: [null, {label: '示例', subLabel: {}}]}, '示例'],
  [{customPickList: 'none'}, '拍照,从相册选取'],
])('%j offers %s', (props, labels) => {
  open(props)
  expect(screen.getAllByRole('menuitem').map(row => row.textContent)).toEqual([...labels.split(','), '取消'])
})

// The photo row reports to onSeriesShoot instead of opening the camera, so there is nothing to
// save although the row asks for it. The one camera call comes from the film row.
test('a series takes the place of photos, not of films', async () => {
  camera.mockResolvedValue([shot])
  const onSeriesShoot = vi.fn()
  open({cameraPick: true, needSave: true, series: true, onSeriesShoot})
  await press('拍照并保存')
  await press('拍摄')
  expect(onSeriesShoot.mock.calls).toEqual([[true]])
  expect(camera.mock.calls).toMatchObject([[{mediaType: 'video'}]])
  expect(savePicture).not.toHaveBeenCalled()
})

// A cancelled camera stays silent while a refused permission raises one alert, yet in both cases
// the caller hears once, with undefined.
test.each([
  [cancelled(), []],
  [pickFailure('E_NO_CAMERA_PERMISSION'), ['需要相机权限']],
])('a camera that ends with %s gives nothing and says %j', async (failure, titles) => {
  camera.mockRejectedValue(failure)
  open({needSave: true})
  await press('拍照并保存')
  expect(vi.mocked($modalAlert).mock.calls.map(([title]) => title)).toEqual(titles)
  expect(handleUploadImage.mock.calls).toEqual([[undefined]])
  expect(savePicture).not.toHaveBeenCalled()
})

test('a double tap opens one camera, and a photo that comes after the owner has gone is dropped', async () => {
  // The promise's executor swaps in the real resolver, so the test can hold the photo back until
  // the component has unmounted.
  let keep = () => {}
  camera.mockReturnValue(new Promise(resolve => (keep = () => resolve([shot]))))
  const {unmount} = open()
  await press('拍照')
  await press('拍照')
  unmount()
  await act(async () => keep())
  expect(camera).toHaveBeenCalledOnce()
  expect(handleUploadImage).not.toHaveBeenCalled()
})

// The suffix is what follows the last dot, with its case kept: "a.b.PDF" gives "PDF", not "b.PDF"
// or "pdf".
test('a document comes with its suffix and file name', async () => {
  const file = {uri: 'file:///a.b.PDF', name: 'a.b.PDF', type: 'application/pdf', size: 1}
  vi.spyOn(pickers, 'pickDocuments').mockResolvedValue([file])
  const handleUploadFile = vi.fn()
  open({uploadType: 'file', handleUploadFile})
  await press('从文件夹中选取')
  expect(handleUploadFile.mock.calls).toEqual([[{...file, suffix: 'PDF', filename: 'a.b.PDF'}]])
})

// The value "own" is none of the built-in ones, so pressing the enabled row goes to
// handleViewImage.
test("a disabled entry of the caller's own never reaches the caller", async () => {
  const handleViewImage = vi.fn()
  const customPickList = [true, false].map(disabled => ({label: `${disabled}`, value: 'own', disabled}))
  open({customPickList, handleViewImage})
  await press('true')
  expect(handleViewImage).not.toHaveBeenCalled()
  await press('false')
  expect(handleViewImage).toHaveBeenCalledOnce()
})
