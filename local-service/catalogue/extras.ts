/*
 * Builds the assets for plans, people, logos and links. Each builder maps a table through asset(),
 * which fills in the common fields, and numbers the results by their place in the table. An add-on
 * names the first entry of SUBSCRIPTIONS as its base package, so the basic plan has to stay first
 * there. buildCollections sorts packages by order, finds the premium logo by name and groups links
 * by button and images, so edits to the tables carry over to it.
 */
import { COMPLETE_PLAN, SUBSCRIPTIONS } from '../commerce/products'
import type { WireAsset } from '../wire'
import { FILMS } from './films'
import { MEDIA_TYPES } from './mediaTypes'
import { ACTORS, crewOf, DIRECTORS } from './people'
import { pictureKey } from './pictureKeys'
import { SERIES } from './series'
import { toImages, toMetas, toTags } from './wireValues'

/**
 * Ids count up from here by place, so inserting an entry in the middle of a table renumbers
 * everything after it.
 */
const FIRST_PACKAGE = 50_001
const FIRST_PERSON = 60_001
/**
 * Leaves room for 1,000 logos before the links begin.
 */
const FIRST_LOGO = 70_001
const FIRST_LINK = 71_001

/**
 * The details are spread last, so they override the defaults, and a key passed as undefined would
 * do so too. The externalId follows the id, such as asset-50001.
 */
const asset = (details: Pick<WireAsset, 'id' | 'type' | 'name'> & Partial<WireAsset>, created: number): WireAsset => ({
  objectType: 'RevudaMediaAsset',
  images: [],
  mediaFiles: [],
  metas: {},
  tags: {},
  createDate: created,
  updateDate: created,
  externalId: `asset-${details.id}`,
  ...details,
})

/** The assets that present the plans and add-ons for sale. */
export const buildPackages = (created: number): WireAsset[] =>
  SUBSCRIPTIONS.map(({ id, name, description, dependencyType }, place) =>
    asset(
      {
        id: FIRST_PACKAGE + place,
        type: MEDIA_TYPES.Package,
        name,
        description,
        images: toImages(pictureKey('package', name), ['16x9', '2x3', '1x1', 'background']),
        metas: toMetas({
          SubscriptionID: id,
          BasePackageId: dependencyType === 'BASE' ? id : SUBSCRIPTIONS[0]?.id,
          PriceDescription: 'month',
          Disclaimer: 'Renews every month. You can cancel it at any time, up to the last day.',
        }),
        tags: toTags({
          planToUserTypes: ['all'],
          ExternalPackageProviderName: id === COMPLETE_PLAN ? ['hbo'] : undefined,
        }),
      },
      created,
    ),
  )

export const buildPeople = (created: number): WireAsset[] => {
  // Titles by person, films before series. The description uses the first three, so table order
  // decides what someone is known for.
  const work = new Map<string, string[]>()
  for (const { title, access } of [...FILMS, ...SERIES]) {
    if (access === 'adult') continue
    // The guide's descriptions take their credits from crewOf as well, so both agree on who is in
    // a title.
    const { actors, directors } = crewOf(title)
    for (const name of [...actors, ...directors]) work.set(name, [...(work.get(name) ?? []), title])
  }
  // Directors are numbered after the actors, so adding an actor moves the id of every director.
  // Someone with no credits left after the adult titles are skipped is "Known for the stage."
  return [...ACTORS, ...DIRECTORS].map((name, place) =>
    asset(
      {
        id: FIRST_PERSON + place,
        type: MEDIA_TYPES.Person,
        name,
        description: `Known for ${work.get(name)?.slice(0, 3).join(', ') ?? 'the stage'}.`,
        images: toImages(pictureKey('person', name), ['1x1', '2x3', '3x4']),
        metas: toMetas({ default_ratio: '1x1' }),
        tags: toTags({ Profession: [DIRECTORS.includes(name) ? 'Director' : 'Actor'] }),
      },
      created,
    ),
  )
}

const LOGOS = [
  { name: 'Lumo', provider: 'appMainLogo' },
  { name: 'Vesper', provider: 'hbo' },
  { name: 'Premium', provider: 'premiumPage' },
]

export const buildLogos = (created: number): WireAsset[] =>
  LOGOS.map(({ name, provider }, place) =>
    asset(
      {
        id: FIRST_LOGO + place,
        type: MEDIA_TYPES.Logo,
        name,
        images: toImages(pictureKey('logo', name), ['16x9', '1x1', 'title_logo', 'page_logo']),
        metas: toMetas({ ExternalProvider: provider }),
      },
      created,
    ),
  )

interface Link {
  name: string
  text: string
  /**
   * The name of a page in the app for kind 'page', a web address for kind 'external'.
   */
  target: string
  kind: 'page' | 'external' | 'grid'
  /** Only on the buttons of the sign-in page. */
  button?: 'login' | 'sign_up'
  /**
   * Used directly as the picture key. Without it a link has no images, which places it under
   * self-service unless it has a button.
   */
  scene?: string
}

/**
 * The order here is also the order within each collection of links. Ids run from 71001 for the
 * first to 71008 for the last.
 */
const LINKS: Link[] = [
  { name: 'Sign in', text: 'You have an account.', target: 'login', kind: 'page', button: 'login', scene: 'key-gold' },
  {
    name: 'Create an account',
    text: 'It takes a minute.',
    target: 'https://lumo.example/join',
    kind: 'external',
    button: 'sign_up',
    scene: 'balloon-dawn',
  },
  {
    name: 'My bills',
    text: 'See what you paid, and for what.',
    target: 'https://lumo.example/bills',
    kind: 'external',
  },
  {
    name: 'Change my plan',
    text: 'More or less, from tomorrow.',
    target: 'https://lumo.example/plan',
    kind: 'external',
  },
  { name: 'Help', text: 'Answers, and people who have them.', target: 'https://lumo.example/help', kind: 'external' },
  {
    name: 'The week in the guide',
    text: 'All channels, day by day.',
    target: 'epg_page',
    kind: 'page',
    scene: 'orbits-dusk',
  },
  {
    name: 'Your recordings',
    text: 'Everything you kept.',
    target: 'recordings_page',
    kind: 'page',
    scene: 'room-gold',
  },
  {
    name: 'Find something',
    text: 'By title, name or mood.',
    target: 'search_page',
    kind: 'page',
    scene: 'aurora-teal',
  },
]

export const buildLinks = (created: number): WireAsset[] =>
  LINKS.map(({ name, text, target, kind, button, scene }, place) =>
    asset(
      {
        id: FIRST_LINK + place,
        type: MEDIA_TYPES.in_application_link_asset,
        name,
        description: text,
        images: scene ? toImages(scene, ['16x9', '2x3', '1x1']) : [],
        metas: toMetas({ in_app_link: target, type_of_app_link: kind, button_type: button }),
        tags: toTags({ type_of_app_link: [kind], display_type: ['text'] }),
      },
      created,
    ),
  )
