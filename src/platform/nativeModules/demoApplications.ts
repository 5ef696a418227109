/*
 * Supplies the made-up applications that the browser versions of the native libraries return.
 * Labels become complete records with package names and drawn icons, grouped into apps, games and
 * two stores. The lists are functions, so each call builds new records and draws the icons again.
 */
import type { InstalledApplication } from './androidLibraries'

/** The icon of a demo application: a coloured tile with a letter. */
const drawIcon = (label: string, hue: number): string => {
  // An empty string is the agreed icon for an application without a picture, so a missing document
  // or canvas context doesn't fail.
  if (typeof document === 'undefined') return ''
  const canvas = document.createElement('canvas')
  canvas.width = 320
  canvas.height = 180
  const context = canvas.getContext('2d')
  if (!context) return ''
  const gradient = context.createLinearGradient(0, 0, canvas.width, canvas.height)
  gradient.addColorStop(0, `hsl(${hue} 55% 42%)`)
  gradient.addColorStop(1, `hsl(${hue + 30} 60% 24%)`)
  context.fillStyle = gradient
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.fillStyle = 'white'
  context.font = '600 88px sans-serif'
  context.textAlign = 'center'
  context.textBaseline = 'middle'
  context.fillText(label.charAt(0), canvas.width / 2, canvas.height / 2)
  // InstalledApplication holds the picture without its data prefix.
  return canvas.toDataURL('image/png').replace('data:image/png;base64,', '')
}

/**
 * Hues advance by 47 for each label: from 200, "Recipes" at index 4 gets 388, which CSS wraps
 * round to 28.
 */
const describe = (labels: string[], group: string, firstHue: number): InstalledApplication[] =>
  labels.map((label, index) => ({
    packageName: `demo.${group}.${label.toLowerCase()}`,
    activityName: `demo.${group}.${label}Activity`,
    label,
    icon: drawIcon(label, firstHue + index * 47),
  }))

const stores = (): InstalledApplication[] => [
  {
    packageName: 'com.android.vending',
    activityName: 'com.google.android.finsky.tvmainactivity.TvMainActivity',
    label: 'Applications',
    icon: drawIcon('Applications', 140),
  },
  {
    packageName: 'com.google.android.play.games',
    activityName: 'com.google.android.apps.play.games.app.atv.features.home.HomeActivity',
    label: 'Games',
    icon: drawIcon('Games', 90),
  },
]

export const demoApps = () => describe(['Weather', 'Radio', 'Photos', 'News', 'Recipes'], 'apps', 200)
export const demoGames = () => describe(['Chess', 'Puzzle', 'Racing'], 'games', 10)
export const allDemoApplications = () => [...demoApps(), ...demoGames(), ...stores()]
