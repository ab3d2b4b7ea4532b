/** What a real camera gives: every grain of a sheet of paper, some 8 MB at full quality. */
export function sheetOfPaper(size: string): HTMLCanvasElement {
  // The defaults fill in only what is missing: `2100,1600` sets both sides, while `2100` alone
  // keeps the height of 3200.
  const [width = 4200, height = 3200] = size.split(',').map(Number)
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const draw = canvas.getContext('2d')!
  draw.fillStyle = draw.createPattern(grain(), 'repeat')!
  draw.fillRect(0, 0, width, height)
  draw.fillStyle = '#1c2b36'
  // Letters and spacing follow the height: at 3200 the font is about 133 pixels and the eleventh
  // line stands at about 2933, still on the sheet.
  draw.font = `${height / 24}px sans-serif`
  for (let line = 1; line < 12; line += 1)
    draw.fillText(`Line ${line} of a document, to be read by an officer`, width / 12, (height / 12) * line)
  return canvas
}

function grain(): HTMLCanvasElement {
  const side = 512
  const tile = Object.assign(document.createElement('canvas'), { width: side, height: side })
  const dots = new ImageData(side, side)
  // One pixel takes four bytes: red, green, blue and opacity.
  for (let at = 0; at < dots.data.length; at += 4) {
    const light = 205 + Math.random() * 30
    dots.data.set([light, light, light - 8, 255], at)
  }
  tile.getContext('2d')!.putImageData(dots, 0, 0)
  return tile
}
