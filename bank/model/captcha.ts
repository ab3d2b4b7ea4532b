import { randomInt, randomUUID } from 'node:crypto'

/** Pictures with digits to type; each serves one answer. */
const answers = new Map<string, string>()

export function drawCaptcha(): { readonly BinaryImage: string; readonly random_key: string } {
  const answer = Array.from({ length: 5 }, () => randomInt(10)).join('')
  const random_key = randomUUID()
  answers.set(random_key, answer)
  return { BinaryImage: bitmap(dotsOf(answer)).toString('base64'), random_key }
}

export function isSolved(key = '', answer = ''): boolean {
  const right = answers.get(key)
  answers.delete(key)
  return right !== undefined && right === answer.trim()
}
/** For tests, which cannot read the picture. */
export const answerTo = (key: string): string | undefined => answers.get(key)

const [width, height] = [160, 48]
/** Each digit in five rows of three dots: 4, 2 and 1 are the dots of a row. */
const digits = ['75557', '26227', '71747', '71717', '55711', '74717', '74757', '71244', '75757', '75717']
const dot = 6

/** The digits stand unevenly, with lines across. */
function dotsOf(answer: string): readonly boolean[] {
  const dots = Array.from({ length: width * height }, () => false)
  const paint = (x: number, y: number): void => {
    if (x >= 0 && x < width && y >= 0 && y < height) dots[y * width + x] = !dots[y * width + x]
  }
  for (const [at, digit] of [...answer].entries()) {
    const [left, top, slant] = [10 + at * 29 + randomInt(6), 3 + randomInt(14), (randomInt(9) - 4) / 20]
    for (let y = 0; y < 5 * dot; y += 1) {
      for (let x = 0; x < 3 * dot; x += 1) {
        const row = Number(digits[Number(digit)]![Math.floor(y / dot)])
        if (row & (4 >> Math.floor(x / dot))) paint(left + x + Math.round(slant * y), top + y)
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
  for (const [value, at] of [[62, 10], [40, 14], [width, 18], [height, 22], [0x1_0001, 26], [0xf2f6f7, 54], [0x0b4f5c, 58]] as const) file.writeUInt32LE(value, at)
  for (const [at, isSet] of dots.entries()) {
    const [x, y] = [at % width, Math.floor(at / width)]
    if (isSet) file[62 + (height - 1 - y) * rowSize + (x >> 3)]! |= 0x80 >> (x & 7)
  }
  return file
}
