/*
 * Shows the stored pictures and PDFs, reading each file from the phone's disk into an object URL.
 * Every redraw releases the URLs of the one before.
 */
import {albumDirectory, disk, nameOf, storedPaths} from '@tamo/phone/file-system/disk.web'
import {element, row, section} from './elements'

const thumbnail = 'width: 64px; height: 64px; border-radius: 6px; object-fit: cover'

/** What lies in the album, and the PDFs that were downloaded. */
export function mediaKnobs() {
  const [albumCount, album, downloads] = [element('p'), row(), element('div')]
  // An object URL holds its data in memory until it is revoked, so each one is noted here.
  const addresses: string[] = []

  async function addressOf(path: string) {
    // A path without content gets an empty blob, so there is still an address.
    const address = URL.createObjectURL((await disk.read(path)) ?? new Blob())
    addresses.push(address)
    return address
  }

  function picture(path: string) {
    const image = element('img', {alt: nameOf(path), title: nameOf(path), style: thumbnail})
    // The image is returned at once and gets its source later, so the order doesn't depend on
    // which file is read first.
    addressOf(path).then(src => Object.assign(image, {src}))
    return image
  }

  function line(path: string) {
    const link = element('a', {textContent: nameOf(path), download: nameOf(path)})
    addressOf(path).then(href => Object.assign(link, {href}))
    return element('p', {}, link)
  }

  function show() {
    // `splice(0)` empties the list while handing it over, so no address is revoked twice.
    for (const address of addresses.splice(0)) URL.revokeObjectURL(address)
    const pictures = storedPaths.get().filter(path => path.startsWith(`${albumDirectory}/`))
    const pdfs = storedPaths.get().filter(path => /\.pdf$/i.test(path))
    albumCount.textContent = `相册：${pictures.length ? `${pictures.length} 张` : '空'}`
    album.replaceChildren(...pictures.map(picture))
    downloads.replaceChildren(element('p', {textContent: `下载：${pdfs.length ? '' : '空'}`}), ...pdfs.map(line))
  }
  show()
  addEventListener('storage', ({key}) => key === 'phone.disk' && show())
  return section('相册与下载', albumCount, album, downloads)
}
