import {parseSync} from 'rolldown/utils'

type Import = {from: string; typesOnly: boolean}

/** What a file imports and passes on, however that is written. */
export function importsIn(file: string, code: string): Import[] {
  const {module} = parseSync(file, code)
  const onlyTypes = (entries: {isType: boolean}[]) => entries.length > 0 && entries.every(({isType}) => isType)
  return [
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
