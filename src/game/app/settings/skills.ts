/** Updates the switches of skills on the options page when their settings change. */

const SETTINGS_BY_TYPE = { autoskill: 'autoskilllist', banskill: 'forbidlist' } as const

export const skillOptions = {
  update(settings, rows) {
    for (const [key, row] of Object.entries(rows)) {
      const { type } = row.option
      if (type) row.classList.toggle('on', !settings[SETTINGS_BY_TYPE[type]].includes(key))
    }
  },
} satisfies Options
