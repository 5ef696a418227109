import { execFileSync } from 'node:child_process'
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import { report } from './support/report'

/**
 * Measures the service client's share of start-up: loads its compiled modules in a fresh process, as far as the first
 * screen needs them.
 */
const RUNS = 15
const ROOT = join(import.meta.dirname, '..')
const CLIENT = join(ROOT, 'service-client')
// Inside node_modules, so that the client's import of a package resolves.
const OUTPUT = join(ROOT, 'node_modules/.cache/bench')

const babel = createRequire(import.meta.url)('@babel/core')

const compile = (file: string) => {
  const options = {
    filename: join(CLIENT, file),
    configFile: join(ROOT, 'babel.config.cjs'),
    caller: { name: 'metro', platform: 'web', bundler: 'metro' },
    minified: true,
    comments: false,
  }
  const { code } = babel.transformSync(readFileSync(join(CLIENT, file), 'utf8'), options)
  return `modules[${JSON.stringify(file.slice(0, -3))}] = (require, exports) => {${code}}`
}

/** Stands in for the bundler's run time. */
const load = `
const { posix } = require('node:path')
const modules = {}
const loaded = {}
const load = name => {
  if (!modules[name]) name += '/index'
  if (loaded[name]) return loaded[name]
  const exports = (loaded[name] = {})
  modules[name](id => (id[0] === '.' ? load(posix.join(name, '..', id)) : require(id)), exports)
  return exports
}`

/** The calls made at start-up, with the object types of their replies. */
const start = `
require('rxjs')
require('rxjs/ajax')
const before = process.cpuUsage()
const client = load('index')
const answers = {
  OttUserAnonymousLoginAction: ['RevudaLoginSession'],
  OttUserGetAction: ['RevudaOTTUser', 'RevudaStringValue'],
  HouseholdGetAction: ['RevudaHousehold'],
  HouseholdDeviceGetAction: ['RevudaHouseholdDevice'],
  CategoryTreeGetAction: ['RevudaCategoryTree', 'RevudaUnifiedChannel', 'RevudaImage'],
  RatioListAction: ['RevudaRatioListResponse', 'RevudaRatio'],
  ImageTypeListAction: ['RevudaImageTypeListResponse', 'RevudaImageType'],
  AssetListAction: ['RevudaAssetListResponse', 'RevudaMediaAsset', 'RevudaLiveAsset', 'RevudaProgramAsset',
    'RevudaMediaImage', 'RevudaMediaFile', 'RevudaDoubleValue', 'RevudaMultilingualStringValueArray'],
}
new client.RevudaClient()
new client.ConfigurationsServeByDeviceAction().buildRequest()
new client.RevudaSearchAssetFilter({ wSql: '' }).toRequestObject()
for (const [action, types] of Object.entries(answers)) {
  new client[action]().buildRequest()
  for (const objectType of types)
    if (!new client[action]()._createRevudaObject(objectType)) throw new Error(objectType + ' is missing')
}
const { user, system } = process.cpuUsage(before)
console.log((user + system) / 1000)`

const files = (readdirSync(CLIENT, { recursive: true }) as string[]).filter(file => /^(?!.*\.test\.).*\.ts$/.test(file))
mkdirSync(OUTPUT, { recursive: true })
const bundle = join(OUTPUT, 'loadModules.cjs')
writeFileSync(bundle, [load, ...files.map(compile), start].join('\n'))

const times = Array.from({ length: RUNS }, () => Number(execFileSync(process.execPath, [bundle]))).sort((a, b) => a - b)
console.log(`Processor time, the median of ${RUNS} runs`)
report({ name: 'Client: modules of the first screen', value: times[RUNS >> 1] ?? Number.NaN, unit: 'ms', atMost: 30 })
