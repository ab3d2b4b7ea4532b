import type { Sources } from './sources'

const catalogues = ['messages', 'literals', 'lovs', 'interfaces', 'datafiles'] as const

/** All features write into the same catalogues: of two entries with one name, one would silently be lost. */
export function definedTwice(features: Sources['features']): string[] {
  return catalogues.flatMap((catalogue) => {
    const owners = new Map<string, string>()
    return features.flatMap(({ file, [catalogue]: entries = {} }) =>
      Object.keys(entries).flatMap((name) => {
        const owner = owners.get(name)
        owners.set(name, owner ?? file)
        return owner ? [`${file} defines ${name}, which stands among the ${catalogue} of ${owner} already`] : []
      }),
    )
  })
}
