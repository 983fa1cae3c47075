/** The skill switches on the options page. Settings contain the switches that are off. */

const SETTINGS_BY_TYPE = { autoskill: 'autoskilllist', banskill: 'forbidlist' } as const

export const skillOptions = {
  update(settings, rows) {
    for (const [key, row] of Object.entries(rows)) {
      const { type } = row.option
      if (type) row.classList.toggle('on', !settings[SETTINGS_BY_TYPE[type]].includes(key))
    }
  },
} satisfies Options
