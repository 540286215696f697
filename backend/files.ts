/*
 * Makes a service that maps a GET path below an address to a file in a folder and reads it anew
 * for each request. Whatever it can't serve gives undefined instead of an error reply, which lets
 * a caller such as the bundle store try its next folder.
 */
import {readFile} from 'node:fs/promises'
import {extname, resolve, sep} from 'node:path'
import type {Service} from './http'

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.bundle': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.mp4': 'video/mp4',
  '.docx': 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  '.ttf': 'font/ttf',
}

/** Serves the files of a folder below an address; a folder's own address gives its "index.html". */
export const files =
  (folder: string, address = '/'): Service =>
  async ({method, path}) => {
    if (method !== 'GET' || !path.startsWith(address)) return
    const name = path.slice(address.length)
    const file = resolve(folder, name.endsWith('/') || !name ? `${name}index.html` : name)
    // A path with `..` may resolve to a place outside the folder. The separator matters: without
    // it "/site-old/a" would pass as part of "/site".
    if (!file.startsWith(resolve(folder) + sep)) return
    try {
      return {
        headers: {'content-type': types[extname(file)] ?? 'application/octet-stream', 'cache-control': 'no-cache'},
        body: await readFile(file),
      }
    } catch {
      return
    }
  }
