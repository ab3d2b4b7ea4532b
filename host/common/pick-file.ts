interface PickedFile {
  readonly name: string
  /** The file's own data as an address. */
  readonly address: string
}

/** Lets a person choose a file of this computer; undefined when none is chosen. Only a tap may ask for it. */
export function pickFile(accept = ''): Promise<PickedFile | undefined> {
  return new Promise((resolve, reject) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept })
    input.addEventListener('cancel', () => resolve(undefined))
    input.addEventListener('change', () => {
      const [file] = input.files ?? []
      if (!file) return resolve(undefined)
      const reader = new FileReader()
      reader.addEventListener('load', () => resolve({ name: file.name, address: String(reader.result) }))
      reader.addEventListener('error', () => reject(reader.error ?? new Error('The file cannot be read')))
      reader.readAsDataURL(file)
    })
    input.click()
  })
}
