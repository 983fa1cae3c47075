/** The sections of the deck builder: spells and minions of each career, then the neutral ones. */
import type { BuilderOptions } from './builder.ts'
import { isStoneCard, getMinionTerms } from './catalogue.ts'

export const BUILDER_SECTIONS: BuilderOptions = {
  excluded: (name) => !isStoneCard(name) || !!lib.card[name].stonehidden,
  seperate: (entries) => {
    const sections: Record<string, unknown> = {}
    const list: Record<string, unknown[]> = {}
    for (const career of [...lib.careerList, undefined]) {
      const caption = career ? get.translation(career) : '中立'
      const careerCards = (list[caption] = entries.filter(([, , name]) => (lib.card[name].career ?? undefined) === career))
      for (const type of ['stonecard', 'stonecharacter'])
        sections[`${get.translation(type)}·${caption}_link:${career ?? ''}`] = careerCards.filter(([, , name]) => get.type(name) === type)
    }
    return { ...sections, list }
  },
  label: (name) => {
    if (get.type(name) !== 'stonecharacter') return get.translation(get.type(name))
    const minion = get.minionOf(name)
    return `${getMinionTerms(minion)[1]}/${lib.character[minion][2]}`
  },
}
