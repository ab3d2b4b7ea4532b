/**
 * Where the app's files lie. Pages run in the screens folder; the texts of the system spell the same folders from
 * different places, so every path of the app passes here before it is asked for.
 */
const folders: readonly [spelling: RegExp, folder: string][] = [
  [/^(?:\.\.\/screens\/)?appconfig\//, 'appconfig/'],
  [/^(?:\.\.\/screens\/)?definitions\//, 'definitions/'],
  [/^datafiles\//, '../datafiles/'],
  [/^styles\//, '../styles/'],
  [/^apps\/[^/]*\/app\/screens\//, ''],
]

export const settingsPath = 'appconfig/Settingsdata.json'

export function appPath(path: string): string {
  for (const [spelling, folder] of folders) if (spelling.test(path)) return path.replace(spelling, folder)
  return path
}
