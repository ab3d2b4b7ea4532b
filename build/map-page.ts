import { build, type BuildOptions } from 'esbuild'
import { cpSync, writeFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { filesBelow } from './files'
import { mapPolicyInPage } from './headers'
import { settings } from './settings'
import { fontSheet, themes } from './styles'

/** The map is a page of its own, with its own script and styles: the app never loads them. */
export async function buildMap(common: BuildOptions, out: string): Promise<void> {
  const root = common.absWorkingDir!
  const outdir = join(out, 'scripts/container')
  await build({
    ...common,
    entryPoints: ['scripts/container/map/page.ts', 'styles/map.css'].map((file) => ({ in: file, out: 'Map' })),
    outdir,
    // The kit's sheet names pictures of controls and markers that the page does not use.
    loader: { '.png': 'empty' },
  })
  for (const icon of filesBelow(root, 'scripts/container/map', /\.png$/))
    cpSync(join(root, icon), join(outdir, basename(icon)))
  writeFileSync(join(out, 'screens/Map.html'), page)
}

const ofTheMap = Object.entries(settings)
  .filter(([name]) => name.startsWith('MAP'))
  .map(([name, value]) => `data-${name.toLowerCase()}="${value.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}"`)

const page = `<!doctype html>
<html lang="en" ${ofTheMap.join(' ')}>
<head>
<meta charset="utf-8">
${mapPolicyInPage}
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>halvern</title>
<link rel="icon" href="../scripts/container/plain-dot.png">
<link rel="stylesheet" href="../styles/${themes[0]}/${fontSheet}">
<link rel="stylesheet" href="../scripts/container/Map.css">
<script src="../scripts/container/Map.js" defer></script>
</head>
<body><main id="map_canvas"></main></body>
</html>
`
