import { SLOWDOWN, startSlowBox, timeUntil } from './support/slowBox'
import { median } from './support/timing'

/** From switching a signed-in television on to a home page that takes keys, with its channel running. */

const ROUNDS = 5
const isOn = (screen: string) => `globalThis.lumo?.navigationServices.getCurrentScreen() === '${screen}'`
const STEPS = {
  'integration layer booted': `globalThis.lumo?.store.appStoreState === 'LOADED'`,
  'rails loaded, channel requested': 'globalThis.lumo?.store.player.asset',
  'channel plays': 'globalThis.lumo?.store.player.isPlaying',
  'home page takes keys': `document.activeElement?.dataset.testid === 'maxiPlay'
    && !document.querySelector('[data-testid=Splash]')`,
}
const SIGN_IN = `lumo.localStorage.setItem('qel/persistedString/welcome_popup_appeared', 'shown')
  lumo.appStore.loginStore.userLogin({ form: { username: 'alex', password: 'demo' } })
    .then(() => lumo.navigationServices.replaceRoot('InitialScreen'))`

const box = await startSlowBox()
const floors: number[] = []
const rounds: number[][] = []
try {
  const device = await box.newDevice()
  const firstUse = await box.load('/', device)
  await timeUntil(firstUse, STEPS['integration layer booted'])
  await firstUse.evaluate(SIGN_IN)
  await timeUntil(firstUse, isOn('BaseScreen'))
  await firstUse.close()

  for (let round = 0; round < ROUNDS; round += 1) {
    floors.push(await box.timeFloor())
    const page = await box.load('/', device)
    rounds.push(await Promise.all(Object.values(STEPS).map(condition => timeUntil(page, condition))))
    await page.close()
  }
} finally {
  await box.close()
}

const report = (name: string, ms: number) =>
  console.log(`${name.padEnd(34)}${ms.toFixed(0).padStart(6)} ms  ${(ms / median(floors)).toFixed(1)} × floor`)

console.log(`Medians of ${ROUNDS} starts, processor slowed ${SLOWDOWN} times`)
report('empty application, first paint', median(floors))
for (const [step, name] of Object.keys(STEPS).entries()) report(name, median(rounds.map(times => times[step] ?? 0)))
console.log('Aim: the home page takes keys within 7 × floor.')
