/** A word of `npm test -- …` means a path, or every folder and file of that name: `login` is also `login.css`. */
export function means(word: string, file: string): boolean {
  const name = word.replace(/^\.\/|\/$/g, '')
  return `/${file}/`.includes(`/${name}/`) || new RegExp(`(^|/)${escaped(name)}\\.[^/]+$`).test(file)
}

const escaped = (text: string): string => text.replace(/[^\w/]/g, '\\$&')
