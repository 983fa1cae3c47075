/** The settings that a page opens with, in tests, `npm run games` and `npm run screenshot`. */
export interface Setup {
  /** The id of the mode, by default "identity". */
  mode?: string
  /** The folders of additional packs to enable, such as "character/swd" or "play/coin". */
  packs?: string[]
  /** Options of the mode, as `get.config` returns them. */
  options?: Record<string, unknown>
  /** Values for `lib.config`. */
  settings?: Record<string, unknown>
  /** The mode's saved data, `lib.storage`. */
  saved?: Record<string, unknown>
}

/** Merges setups. Later setups override earlier ones. */
export const mergeSetups = (...setups: Setup[]): Required<Setup> => ({
  mode: setups.findLast(({ mode }) => mode)?.mode ?? 'identity',
  packs: setups.flatMap(({ packs = [] }) => packs),
  options: Object.assign({}, ...setups.map(({ options }) => options)),
  settings: Object.assign({}, ...setups.map(({ settings }) => settings)),
  saved: Object.assign({}, ...setups.map(({ saved }) => saved)),
})

/** Changes an object as soon as a script assigns it to the global variable `name`. */
const changeWhenAssigned = (name: string, change: (record: any) => void): void =>
  void Object.defineProperty(window, name, {
    configurable: true,
    set(value) {
      change(value)
      Object.defineProperty(window, name, { value, configurable: true, writable: true })
    },
  })

/** Applies these setups to the page. Call this before the page's own scripts run. */
export const setUp = (...setups: Setup[]): void => {
  const { mode, packs, options, settings, saved } = mergeSetups(...setups)
  const folders = packs.map((pack) => pack.split('/'))
  changeWhenAssigned('config', (config) => {
    Object.assign(config, { mode, show_splash: 'off', background_music: 'music_off' }, settings)
    Object.assign((config.mode_config[mode] ??= {}), options)
    if (!config.all.stockmode.includes(mode)) config.all.stockmode.push(mode)
    for (const [kind, id] of folders) if (!config[kind + 's'].includes(id)) config[kind + 's'].push(id)
  })
  // Add the mode and the packs, in case `src/page/packages.ts` does not list them. Simulated players report ids as missing translations,
  // so these packs need a Chinese name.
  changeWhenAssigned('tavrik_package', (packages) => {
    for (const [kind, id] of [...folders, ['mode', mode]]) packages[kind][id] ??= '未列出'
  })
  if (Object.keys(saved).length) localStorage.setItem('tavrik_0.9_' + mode, JSON.stringify(saved))
}
