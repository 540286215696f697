/*
 * Builds the record that a search posts, and the looser comparison by which loaded rows can be
 * filtered.
 */
import {REGEX} from '@tamo/core/numbers'
import type {PageQuery} from '@tamo/core/requests'

const clientsPath = '/kms/qel.kms.client.choose.find'

type Search = {url: string; searchKey: string; keyword: string; params?: object}

/** Clients are found by their mobile number too. */
export const nameOrPhone = (text: string, amongClients?: boolean) =>
  amongClients && REGEX.TEL.test(text) ? {name: '', phone: text} : {name: text, phone: ''}

/**
 * Later entries win: the name and phone replace a `searchKey` of the same name, and `params` can
 * replace all, even the page size.
 */
export function searchRecord({url, searchKey, keyword, params}: Search, number: number): PageQuery {
  return {
    [searchKey]: keyword,
    ...nameOrPhone(keyword, url === clientsPath),
    page_number: number,
    page_size: 20,
    ...params,
  }
}

/**
 * One common character is enough: "张三" finds "李三".
 */
export const sharesCharacter = (name: string, keyword: string) =>
  [...keyword].some(character => name.includes(character))
