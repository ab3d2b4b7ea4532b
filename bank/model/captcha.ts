import { randomInt, randomUUID } from 'node:crypto'

/**
 * Pictures with a word to type. It is always the same one, so that a person can sign in;
 * each picture serves one answer.
 */
const word = 'halvern'
const open = new Set<string>()

export function drawCaptcha(): { readonly BinaryImage: string; readonly random_key: string } {
  const random_key = randomUUID()
  open.add(random_key)
  return { BinaryImage: bitmap(dotsOf(word)).toString('base64'), random_key }
}

export interface Captcha {
  readonly captcha_user_input?: string
  readonly random_key?: string
}
export const isSolved = (key = '', answer = ''): boolean => open.delete(key) && answer.trim().toLowerCase() === word

const [width, height] = [160, 48]
/** Each letter in seven rows of five dots: 16, 8, 4, 2 and 1 are the dots of a row. */
const letters: Readonly<Record<string, readonly number[]>> = {
  h: [16, 16, 22, 25, 17, 17, 17],
  a: [0, 0, 14, 1, 15, 17, 15],
  l: [12, 4, 4, 4, 4, 4, 14],
  v: [0, 0, 17, 17, 17, 10, 4],
  e: [0, 0, 14, 17, 31, 16, 14],
  r: [0, 0, 22, 25, 16, 16, 16],
  n: [0, 0, 22, 25, 17, 17, 17],
}
const dot = 3

/** The letters stand unevenly, with lines across. */
function dotsOf(text: string): readonly boolean[] {
  const dots = Array.from({ length: width * height }, () => false)
  const paint = (x: number, y: number): void => {
    if (x >= 0 && x < width && y >= 0 && y < height) dots[y * width + x] = !dots[y * width + x]
  }
  for (const [at, letter] of text.split('').entries()) {
    const [left, top, slant] = [8 + at * 21 + randomInt(4), 9 + randomInt(9), (randomInt(7) - 3) / 20]
    for (let y = 0; y < 7 * dot; y += 1) {
      for (let x = 0; x < 5 * dot; x += 1) {
        const row = letters[letter]![Math.floor(y / dot)]!
        if (row & (16 >> Math.floor(x / dot))) paint(left + x + Math.round(slant * y), top + y)
      }
    }
  }
  for (let line = 0; line < 2; line += 1) {
    const [start, rise] = [randomInt(height), (randomInt(21) - 10) / 40]
    for (let x = 0; x < width; x += 1) paint(x, Math.round(start + rise * x))
  }
  return dots
}

/** The plainest picture file there is: two colours, one bit a dot, rows from the bottom. */
function bitmap(dots: readonly boolean[]): Buffer {
  const rowSize = Math.ceil(width / 32) * 4
  const file = Buffer.alloc(62 + rowSize * height)
  file.write('BM')
  file.writeUInt32LE(file.length, 2)
  for (const [value, at] of [
    [62, 10],
    [40, 14],
    [width, 18],
    [height, 22],
    [0x1_0001, 26],
    [0xf2f6f7, 54],
    [0x0b4f5c, 58],
  ] as const)
    file.writeUInt32LE(value, at)
  for (const [at, isSet] of dots.entries()) {
    const [x, y] = [at % width, Math.floor(at / width)]
    if (isSet) file[62 + (height - 1 - y) * rowSize + (x >> 3)]! |= 0x80 >> (x & 7)
  }
  return file
}
