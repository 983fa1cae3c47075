/** What a page opens with: tests, `npm run games` and `npm run screenshot` say it the same way. */
export interface Setup {
  /** Also one that stands in no list. */
  mode?: string
  /** Switched on besides those of a first start, listed or not, by their folders: "character/swd", "card/gwent", "play/coin". */
  packs?: string[]
  /** Options of the mode, as `get.config` answers them. */
  options?: Record<string, unknown>
  /** What `lib.config` holds. */
  settings?: Record<string, unknown>
  /** The mode's saved data, `lib.storage`. */
  saved?: Record<string, unknown>
}

/** The later ones add to the earlier ones. */
export const mergeSetups = (...setups: Setup[]): Required<Setup> => ({
  mode: setups.findLast(({ mode }) => mode)?.mode ?? 'identity',
  packs: setups.flatMap(({ packs = [] }) => packs),
  options: Object.assign({}, ...setups.map(({ options }) => options)),
  settings: Object.assign({}, ...setups.map(({ settings }) => settings)),
  saved: Object.assign({}, ...setups.map(({ saved }) => saved)),
})

/** Changes the record that a data script is going to leave on the page. */
const whenLeft = (name: string, change: (record: any) => void): void =>
  void Object.defineProperty(window, name, {
    configurable: true,
    set(value) {
      change(value)
      Object.defineProperty(window, name, { value, configurable: true, writable: true })
    },
  })

/** Runs before the page's own scripts. */
export const setUp = (...setups: Setup[]): void => {
  const { mode, packs, options, settings, saved } = mergeSetups(...setups)
  const folders = packs.map((pack) => pack.split('/'))
  whenLeft('config', (config) => {
    Object.assign(config, { mode, show_splash: 'off', background_music: 'music_off' }, settings)
    Object.assign((config.mode_config[mode] ??= {}), options)
    if (!config.all.stockmode.includes(mode)) config.all.stockmode.push(mode)
    for (const [kind, id] of folders) if (!config[kind + 's'].includes(id)) config[kind + 's'].push(id)
  })
  whenLeft('tavrik_package', (packages) => {
    for (const [kind, id] of [...folders, ['mode', mode]]) packages[kind][id] ??= id
  })
  if (Object.keys(saved).length) localStorage.setItem('tavrik_0.9_' + mode, JSON.stringify(saved))
}
