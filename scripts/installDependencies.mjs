import { spawnSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { patchDependencies } from './patchDependencies.mjs'

const root = fileURLToPath(new URL('..', import.meta.url))

const packagesIn = lockFile => {
  try {
    return JSON.parse(readFileSync(`${root}/${lockFile}`, 'utf8')).packages
  } catch {
    return undefined
  }
}

/** Installs what package-lock.json asks for, unless it is all there. Optional packages belong to other systems. */
export const installDependencies = () => {
  const wanted = Object.entries(packagesIn('package-lock.json') ?? {})
  const installed = packagesIn('node_modules/.package-lock.json')
  if (
    installed &&
    wanted.every(([path, { version, optional }]) => !path || optional || installed[path]?.version === version)
  ) {
    // A patch may be newer than the installation.
    patchDependencies()
    return
  }

  console.log(installed ? 'Updating the dependencies' : 'Installing the dependencies; this takes a minute')
  const { status } = spawnSync(`npm ${installed ? 'install' : 'ci'} --loglevel=error`, {
    cwd: root,
    shell: true,
    stdio: ['ignore', 'inherit', 'inherit'],
  })
  if (status !== 0) {
    console.error('The dependencies could not be installed. npm says why above.')
    process.exit(1)
  }
}
