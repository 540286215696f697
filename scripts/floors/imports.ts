import {parseSync} from 'rolldown/utils'

type Import = {from: string; typesOnly: boolean}

/** One in a comment is none. */
const required = /^(?!\s*(?:\/\/|\*)).*?\brequire\(['"]([^'"]+)/gm

/** What a file imports and passes on, however that is written. */
export function importsIn(file: string, code: string): Import[] {
  // A screen in JavaScript has its markup in a file of either name.
  const {module} = parseSync(file.replace(/\.js$/, '.jsx'), code)
  const onlyTypes = (entries: {isType: boolean}[]) => entries.length > 0 && entries.every(({isType}) => isType)
  return [
    ...[...code.matchAll(required)].map(([, from]) => ({from, typesOnly: false})),
    ...module.staticImports.map(({moduleRequest, entries}) => ({
      from: moduleRequest.value,
      typesOnly: onlyTypes(entries),
    })),
    ...module.staticExports.flatMap(({entries}) =>
      entries.flatMap(({moduleRequest, isType}) =>
        moduleRequest ? {from: moduleRequest.value, typesOnly: isType} : [],
      ),
    ),
    ...module.dynamicImports.map(({moduleRequest: {start, end}}) => ({
      from: code.slice(start + 1, end - 1),
      typesOnly: false,
    })),
  ]
}
