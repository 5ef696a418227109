import { readdir, readFile } from 'node:fs/promises'
import { basename, join } from 'node:path'
import { expect, it } from 'vitest'
import { buildWeb } from '../buildWeb'

/** A name that Shaka exports, and that therefore survives minifying and bytecode. */
const SHAKA_MARK = 'shaka.util.Error'

// The devices' bundles are in the folder when the step "bundles" has run before this one.
it("keeps Shaka out of the page's first scripts and out of the devices' bundles", async () => {
  const folder = await buildWeb()
  const page = await readFile(join(folder, 'index.html'), 'utf8')
  const files = await readdir(folder, { recursive: true })
  const loadedAtStart = files.filter(
    file => file.endsWith('.hbc') || (file.endsWith('.js') && page.includes(basename(file))),
  )
  expect(loadedAtStart).not.toEqual([])
  for (const file of loadedAtStart) expect((await readFile(join(folder, file))).includes(SHAKA_MARK), file).toBe(false)
})
