/*
 * Generates the Android and Apple projects once with `expo prebuild`, in a temporary folder and
 * with fixed settings, and then checks what came out as plain text. Both describe blocks read from
 * that folder without changing it, so their tests can run in any order. What they expect follows
 * from the settings and from the config plugins. The last test needs no generated project: it
 * compares two installed packages.
 */
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import sharp from 'sharp'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { ROOT, runChild } from '../scripts/children'

/**
 * Each value returns in an expectation below, sometimes in another form: 7 as `versionCode 7`,
 * "Vesper, pay" as the schemes vesper and pay, and #112233ff as #112233 without its alpha.
 * LAUNCHER brings in the permissions and the allowlist of the home screen.
 */
const SETTINGS = {
  EXPO_TV: '1',
  LAUNCHER: 'true',
  BUILD_NUMBER: '7',
  EXPO_PUBLIC_APP_SCHEME: 'operator',
  EXPO_PUBLIC_LINK_SCHEMES: 'Vesper, pay',
  EXPO_PUBLIC_SPLASH_BACKGROUND: '#112233ff',
}

// Beside the engineer's own android/ and ios/, which each prebuild would replace.
const folder = mkdtempSync(join(tmpdir(), 'prebuild-'))
const read = (path: string) => readFileSync(join(folder, path), 'utf8')

/**
 * A failed prebuild throws with all that the program printed, so the hook that awaits it reports
 * the reason instead of tests that miss files.
 */
const generate = async (platform: 'android' | 'ios') => {
  const args = ['prebuild', folder, '--no-install', '--platform', platform]
  const { code, output } = await runChild({ program: 'expo', args, env: SETTINGS })
  if (code !== 0) throw new Error(output)
}

beforeAll(async () => {
  // Copies can be rewritten without touching the originals, while the linked folders are the
  // repository's own. ROOT has to end with a separator, because the names are simply appended.
  for (const name of ['app.json', 'app.config.ts', 'package.json']) cpSync(ROOT + name, join(folder, name))
  for (const name of ['assets', 'config-plugins', 'modules', 'node_modules'])
    symlinkSync(ROOT + name, join(folder, name))
  await Promise.all([generate('android'), generate('ios')])
})

// Removing the folder removes the links in it, not the folders they point to.
afterAll(() => rmSync(folder, { recursive: true, force: true }))

/** What the manifests of the installed libraries ask for; Gradle merges them into the application's own. */
const getPermissionsOfLibraries = () => {
  const modules = join(ROOT, 'node_modules')
  return readdirSync(modules)
    .flatMap(name => (name.startsWith('@') ? readdirSync(join(modules, name)).map(it => join(name, it)) : name))
    .map(name => join(modules, name, 'android/src/main/AndroidManifest.xml'))
    .filter(existsSync)
    .flatMap(file => readFileSync(file, 'utf8').match(/<uses-permission[^>]*>/g) ?? [])
}

describe('the Android project', () => {
  // A function, because the body of `describe` runs before `beforeAll` has generated anything.
  const getManifest = () => read('android/app/src/main/AndroidManifest.xml')

  it('keeps the activity when a remote control falls asleep or wakes up', () => {
    // Matches only while configChanges directly follows the name; the word boundaries keep a
    // longer word from passing for navigation.
    expect(getManifest()).toMatch(/android:name="\.MainActivity" android:configChanges="[^"]*\bnavigation\b/)
  })

  it('mirrors no rows on a Hebrew or Arabic system', () => {
    expect(getManifest()).toContain('android:supportsRtl="false"')
  })

  it('asks for no right that nothing needs', () => {
    const ownModule = readFileSync(`${ROOT}modules/android-libraries/android/src/main/AndroidManifest.xml`, 'utf8')
    const own = [getManifest(), ownModule].flatMap(text => text.match(/<uses-permission[^>]*>/g) ?? [])
    // INTERNET loses its android.permission prefix, while names from other namespaces stay whole.
    const toNames = (tags: string[]) =>
      tags.map(tag => tag.match(/android:name="(?:android\.permission\.)?([^"]+)"/)?.[1])
    // A tag marked "remove" makes Gradle's merger drop that permission from the libraries too, so
    // the name is taken out wherever it comes from.
    const blocked = toNames(own.filter(tag => tag.includes('tools:node="remove"')))
    const asked = toNames([...own, ...getPermissionsOfLibraries()]).filter(name => !blocked.includes(name))
    // The list is exact: an updated library that asks for one more permission fails here. Several
    // manifests may ask for the same one, hence the set, and capitals sort before the lower-case
    // com names.
    expect([...new Set(asked)].sort()).toEqual([
      'ACCESS_NETWORK_STATE',
      'ACCESS_WIFI_STATE',
      'EXPAND_STATUS_BAR',
      'INTERNET',
      'READ_PRIVILEGED_PHONE_STATE',
      'RECEIVE_BOOT_COMPLETED',
      'com.android.providers.tv.permission.ACCESS_ALL_EPG_DATA',
      'com.android.providers.tv.permission.READ_EPG_DATA',
    ])
  })

  it('has the allowlist without which a system image with the launcher does not boot', () => {
    const allowlist = read('android/privapp-permissions-tv.lumo.app.xml')
    expect(allowlist).toContain('<privapp-permissions package="tv.lumo.app">')
    // Compared in order, so it follows the list of privileged permissions in withLauncher.ts.
    expect(allowlist.match(/(?<=permission name=")[^"]+/g)).toEqual([
      'android.permission.READ_PRIVILEGED_PHONE_STATE',
      'com.android.providers.tv.permission.ACCESS_ALL_EPG_DATA',
    ])
  })

  it('is offered to televisions without Wi-Fi, and keeps its data on the device', () => {
    expect(getManifest()).toContain('<uses-feature android:name="android.hardware.wifi" android:required="false"/>')
    expect(getManifest()).toContain('android:allowBackup="false"')
    expect(getManifest()).toContain('android:dataExtractionRules="@xml/data_extraction_rules"')
    expect(read('android/app/src/main/res/xml/data_extraction_rules.xml')).toContain('<device-transfer>')
  })

  it('signs releases with the key of the operator only', () => {
    // Starts at buildTypes, since signingConfigs has a release block as well, and ends at the
    // first closing brace indented by eight spaces. Without a match `release` is undefined and the
    // first expectation fails.
    const [, release] =
      read('android/app/build.gradle').match(/buildTypes \{[\s\S]*?\n {8}release \{([\s\S]*?)\n {8}\}/) ?? []
    expect(release).toContain('signingConfig signingConfigs.release')
    expect(release).not.toContain('signingConfigs.debug')
  })

  it('carries the number of the build, and the schemes of links', () => {
    // The anchors keep 70 or 17 from passing for 7.
    expect(read('android/app/build.gradle')).toMatch(/^ +versionCode 7$/m)
    // Android compares schemes case-sensitively, so Vesper has to arrive in lower case.
    expect(getManifest().match(/(?<=<data android:scheme=")[^"]+/g)).toEqual(['https', 'vesper', 'pay', 'operator'])
  })

  it("starts with the operator's picture, on the colour of the splash that follows", async () => {
    expect(read('android/app/src/main/res/values/colors.xml')).toContain('"splashscreen_background">#112233<')
    expect(read('android/app/src/main/res/values/styles.xml')).toContain('<item name="android:windowBackground">')
    // Trimming takes off the even border, so the pictures compare by their drawn part, whatever
    // their size or padding. One digit of precision allows a difference below 0.05: 2.00 and 2.04
    // pass, 2.00 and 2.06 don't.
    const getProportion = async (file: string) => {
      const { info } = await sharp(file).trim().toBuffer({ resolveWithObject: true })
      return info.width / info.height
    }
    const picture = join(folder, 'android/app/src/main/res/drawable-xhdpi/splashscreen_logo.png')
    expect(await getProportion(picture)).toBeCloseTo(await getProportion(`${ROOT}assets/launch.png`), 1)
  })
})

describe('the Apple project', () => {
  it('carries the number of the build, and the schemes of links', () => {
    // Takes the first value after the key, either one string or a whole array, and returns the
    // texts in it. A missing key gives undefined, which fails the comparison.
    const getTexts = (key: string) =>
      read('ios/Lumo/Info.plist')
        .match(new RegExp(`<key>${key}</key>\\s*(<string>.*|<array>[\\s\\S]*?</array>)`))?.[1]
        ?.match(/(?<=<string>).*(?=<)/g)
    expect(getTexts('CFBundleVersion')).toEqual(['7'])
    expect(getTexts('CFBundleURLSchemes')).toContain('operator')
    expect(getTexts('LSApplicationQueriesSchemes')).toEqual(['itms-apps', 'itms-appss', 'operator', 'vesper', 'pay'])
  })

  it('has an icon and pictures for the top shelf of Apple TV', () => {
    expect(read('ios/Lumo.xcodeproj/project.pbxproj')).toMatch(/ASSETCATALOG_COMPILER_APPICON_NAME = "?TVAppIcon"?;/)
    const assets = readdirSync(join(folder, 'ios/Lumo/Images.xcassets/TVAppIcon.brandassets'))
    expect(assets).toEqual(expect.arrayContaining(['App Icon - Large.imagestack', 'Top Shelf Image Wide.imageset']))
  })
})

it('compiles for the version of the engine that the builds take', () => {
  const getText = (path: string) => readFileSync(`${ROOT}node_modules/${path}`, 'utf8')
  const { version } = JSON.parse(getText('hermes-compiler/package.json')) as { version: string }
  // Hermes runs only bytecode of the version it was built for, so compiler and engine have to
  // match. The line break at the end keeps a version ending in .1 from matching one that ends in
  // .10.
  expect(getText('react-native/sdks/hermes-engine/version.properties')).toContain(`HERMES_V1_VERSION_NAME=${version}\n`)
})
