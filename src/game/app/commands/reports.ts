/** Developer commands that print statistics to the browser's console. */
import { define } from '../../base/define.ts'

const RANK_TIERS = ['s', 'ap', 'a', 'am', 'bp', 'b', 'bm', 'c', 'd']
const KINGDOM_NAMES = { wei: '魏', shu: '蜀', wu: '吴', qun: '群' }

const countMatching = <T>(items: T[], test: (item: T) => unknown): number => items.filter(test).length

/** Returns counts as text, such as "基本牌30； 锦囊牌20". */
const formatCounts = (counts: Record<string, number>): string =>
  Object.entries(counts)
    .map(([label, number]) => label + number)
    .join('； ')

const describeCharacterCounts = (): string => {
  const lines: string[] = []
  const sum = [0, 0]
  for (const [group, label] of Object.entries(KINGDOM_NAMES)) {
    const ids = Object.keys(lib.character).filter((id) => lib.character[id][1] === group)
    const allowed = countMatching(ids, (id) => !lib.config.forbidall.includes(id))
    lines.push(`${label}：${allowed}/${ids.length}`)
    sum[0] += allowed
    sum[1] += ids.length
  }
  return [...lines, sum.join('/')].join('\n')
}

const describePileCounts = (): string => {
  const isDefined = (id: string): boolean => !!lib.translate[id + '_info']
  const rows = lib.card.list.filter(([, , id]) => lib.card[id] && isDefined(id))
  const countType = (...types: string[]): number => countMatching(rows, ([, , id]) => types.includes(lib.card[id].type!))
  const countSuit = (wanted: string): number => countMatching(rows, ([suit]) => suit === wanted)
  const findRows = (name: string): PileRow[] => rows.filter(([, , id]) => id === name)
  const attacks = findRows('sha')
  const black = countMatching(attacks, ([suit]) => suit === 'club' || suit === 'spade')
  const [basic, tricks, equipment] = [countType('basic'), countType('trick', 'delay'), countType('equip')]
  return [
    formatCounts({ 基本牌: basic, 锦囊牌: tricks, 装备牌: equipment, 其它牌: rows.length - basic - tricks - equipment }),
    formatCounts({ 红桃牌: countSuit('heart'), 方片牌: countSuit('diamond'), 梅花牌: countSuit('club'), 黑桃牌: countSuit('spade') }),
    formatCounts({
      杀: attacks.length,
      黑杀: black,
      红杀: attacks.length - black,
      闪: findRows('shan').length,
      桃: findRows('tao').length,
      酒: findRows('jiu').length,
      无懈: findRows('wuxie').length,
    }),
    `${countMatching(Object.keys(lib.card), isDefined)}/${rows.length}`,
  ].join('\n')
}

const formatTiers = (counts: number[], all?: boolean): string =>
  RANK_TIERS.flatMap((tier, i) => (all || counts[i] ? [`${tier}-${counts[i]}`] : [])).join(' 、 ')

/** Formats the file list of an extension for the catalogue. Leaves out the main script. */
const formatFileList = (name: string, files: string[]): string => {
  const names = files.filter((file) => !file.includes('extension.js'))
  return name + names.map((file, i) => `${i % 5 ? '' : '\n\t\t\t'}"${file}"`).join(',')
}

const reportCommands = {
  /** Lists the files of each extension whose name begins with one of these letters. */
  x(...letters: string[]): void {
    const { developer_folder: folder = 'extension' } = lib.config
    game.getFileList?.(folder, (names) => {
      for (const name of names)
        if (!letters.length || letters.some((letter) => name[0] === letter[0]))
          game.getFileList!(`${folder}/${name}`, (_, files) => {
            if (files.length > 1) console.log(formatFileList(name, files))
          })
    })
  },
  /** Counts the characters by kingdom, and the cards of the draw pile. */
  c(): void {
    console.log(describeCharacterCounts())
    console.log(describePileCounts())
  },
  /** Counts the characters of each pack by rank, and lists the characters without a rank. */
  r(all?: boolean): void {
    const { character, characterPack, connectBanned, config, rank } = lib
    const lines = [
      formatTiers(
        RANK_TIERS.map((tier) => rank[tier].length),
        true,
      ),
    ]
    for (const [pack, characters] of Object.entries(characterPack)) {
      if (all !== true && config.all.qebcharacters.includes(pack)) continue
      const ranks = Object.keys(characters).map((id) => get.rank(id))
      const counts = RANK_TIERS.map((tier) => countMatching(ranks, (rank) => rank === tier))
      if (counts.some(Boolean)) lines.push(`${lib.translate[pack + '_character_config']}：${formatTiers(counts)}`)
    }
    const listed = new Set(RANK_TIERS.flatMap((tier) => rank[tier]))
    const isMissing = (id: string): boolean => !listed.has(id) && !connectBanned.includes(id) && !/^(boss|tafang)_/.test(id)
    const missing = Object.keys(character).filter(isMissing)
    console.log([...lines, ...missing.map((id) => get.translation(id))].join('\n'))
  },
  h(seat: Player): void {
    console.log(get.translation(seat.getCards('h')))
  },
}
define(lib.cheat, reportCommands)

declare global {
  interface Cheat extends Of<typeof reportCommands> {}
}
