/** White line icons in a 24 by 24 view box: the application tints them. */
const PATHS = {
  home: 'M4 11.2 12 4.5l8 6.7M6 9.8V19h4.2v-5h3.6v5H18V9.8',
  guide: 'M4 5.5h16M4 12h7M14 12h6M4 18.5h3.5M10.5 18.5H20',
  film: 'M4.5 9.5h15v9.5h-15zM4.8 9.3l-.8-3.5 14.7-3 .7 3.3M9 4.8l1.4 3.4M14 3.8l1.4 3.4',
  series: 'M4 9h13v10H4zM7 6h13v9.5M10 3h10.5',
  star: 'm12 3.8 2.5 5.2 5.7.8-4.1 4 1 5.7-5.1-2.7-5.1 2.7 1-5.7-4.1-4 5.7-.8z',
  balloon:
    'M12 3.5c3.3 0 5.5 2.4 5.5 5.4 0 3.2-2.7 6.1-5.5 6.1S6.5 12.1 6.5 8.9c0-3 2.2-5.4 5.5-5.4zM11 15l-.6 1.7h3.2L13 15M12 16.7c0 2-1.5 1.6-1.5 3.8',
  record: 'M12 4a8 8 0 1 1 0 16 8 8 0 0 1 0-16zM12 9a3 3 0 1 1 0 6 3 3 0 0 1 0-6z',
  spark: 'M12 3.5c.7 5 3.5 7.8 8.5 8.5-5 .7-7.8 3.5-8.5 8.5-.7-5-3.5-7.8-8.5-8.5 5-.7 7.8-3.5 8.5-8.5z',
  moon: 'M19.5 14.3A8 8 0 0 1 9.7 4.5a8 8 0 1 0 9.8 9.8z',
  plan: 'M4 7h16v3.2a1.9 1.9 0 0 0 0 3.6V17H4v-3.2a1.9 1.9 0 0 0 0-3.6zM14.5 7v2M14.5 11v2M14.5 15v2',
  shield: 'M12 3.8 18.8 6v5.5c0 4.2-2.8 7.2-6.8 8.7-4-1.5-6.8-4.5-6.8-8.7V6zM9 12l2.2 2.2L15.2 10',
  heart:
    'M12 19.3C7.5 16 4 13 4 9.3 4 6.8 5.9 5 8.2 5c1.6 0 3 .8 3.8 2.2C12.8 5.8 14.2 5 15.8 5 18.1 5 20 6.8 20 9.3c0 3.7-3.5 6.7-8 10z',
  devices: 'M3.5 5.5h14v3M3.5 5.5v9.5H12M8 18.5h4M15 11h5.5v8.5H15zM17.3 17h1',
  globe:
    'M12 4a8 8 0 1 1 0 16 8 8 0 0 1 0-16zM4 12h16M12 4c2.2 2.2 3.2 4.9 3.2 8s-1 5.8-3.2 8c-2.2-2.2-3.2-4.9-3.2-8S9.8 6.2 12 4z',
  quality: 'M4 7h8M16.5 7H20M14.2 4.8v4.4M4 12h2.5M11 12h9M8.7 9.8v4.4M4 17h9.5M18 17h2M15.8 14.8v4.4',
  link: 'M10 14a3.7 3.7 0 0 0 5.3 0l3-3A3.7 3.7 0 0 0 13 5.7l-1 1M14 10a3.7 3.7 0 0 0-5.3 0l-3 3A3.7 3.7 0 0 0 11 18.3l1-1',
  receipt: 'M6 4h12v16l-2.4-1.5L13.2 20l-2.4-1.5L8.4 20 6 18.5zM9 8.5h6M9 12h6',
  lock: 'M6 11h12v8.5H6zM8.5 11V8a3.5 3.5 0 0 1 7 0v3M12 14.3v2',
  letter: 'M4 6.5h16v11H4zM4.3 7l7.7 6 7.7-6',
}

export type IconName = keyof typeof PATHS

export const isIcon = (name: string): name is IconName => Object.hasOwn(PATHS, name)

export const drawIcon = (name: IconName) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"><path d="${PATHS[name]}"/></svg>`
