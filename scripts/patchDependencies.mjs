import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))

/** Returns the text with the hunk applied, or as it is if it has the change already. Undefined if the hunk doesn't fit. */
const applyHunk = (text, hunk) => {
  const linesWith = mark => hunk.filter(line => line[0] === ' ' || line[0] === mark).map(line => line.slice(1))
  const [before, after] = [linesWith('-').join('\n'), linesWith('+').join('\n')]
  if (text.includes(after)) return text
  return text.split(before).length === 2 ? text.replace(before, () => after) : undefined
}

/**
 * Applies the unified diffs in patches/ to the installed packages, unless they have them already. Throws when one no
 * longer fits, as after an upgrade.
 */
export const patchDependencies = (folder = root) => {
  for (const name of readdirSync(`${folder}/patches`)) {
    const [, ...files] = readFileSync(`${folder}/patches/${name}`, 'utf8').split(/^--- a\//m)
    for (const file of files) {
      const [header, ...hunks] = file.split(/^@@.*\n/m)
      const path = header.split('\n')[0]
      const original = readFileSync(`${folder}/${path}`, 'utf8')
      const patched = hunks.reduce((text, hunk) => text && applyHunk(text, hunk.split('\n')), original)
      if (patched === undefined) {
        throw new Error(`patches/${name} doesn't fit the installed ${path}. Adapt it, or delete it if it isn't needed.`)
      }
      if (patched !== original) writeFileSync(`${folder}/${path}`, patched)
    }
  }
}
