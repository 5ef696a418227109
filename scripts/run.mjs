// Starts scripts/NAME.ts. Plain JavaScript that an old Node.js can read too, because it runs before anything else is
// checked or installed.
import { readFileSync } from 'node:fs'

const [name, ...args] = process.argv.slice(2)
const { engines } = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'))
const [major, minor] = engines.node.match(/\d+/g).map(Number)
const [ownMajor, ownMinor] = process.versions.node.split('.').map(Number)

if (ownMajor < major || (ownMajor === major && ownMinor < minor)) {
  console.error(`Node.js ${major}.${minor} or later is needed, and this is ${process.versions.node}.`)
  process.exit(1)
}

const run = async () => {
  const { installDependencies } = await import('./installDependencies.mjs')
  installDependencies()
  const { register } = await import('tsx/esm/api')
  register()
  const script = await import(`./${name}.ts`)
  await script.run(args)
}

/** Node.js ends with success when it has nothing left to do, even if the script still waits for something. */
const failHalfWay = () => process.exit(13)
process.once('beforeExit', failHalfWay)

// No `await` outside a function: Node.js 12 couldn't read this file, and so not say what is wrong.
run().then(
  () => process.off('beforeExit', failHalfWay),
  error => {
    console.error(error.name === 'Problem' ? error.message : error)
    process.exit(1)
  },
)
