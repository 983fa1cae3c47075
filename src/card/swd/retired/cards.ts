/** Cards without rules text that are not in the pile. They can only be created by name. */
import { charm } from '../../charm.ts'
import { dart } from '../../dart.ts'
import { revealAndMatchColours } from '../../matching.ts'
import { selfTargetCard } from '../../self.ts'
import { createTreasure } from '../equipment/gear.ts'

export const huanpodan: CardFile = {
  kind: { ...charm },
  skills: {
    huanpodan_skill: {
      trigger: { player: 'dieBefore' },
      forced: true,
      mark: 'card',
      intro: { content: '防止一次死亡，改为弃置所有牌，将体力值变为1并摸一张牌' },
      onremove: true,
      filter: (_event, player) => player.maxHp > 0,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.removeSkill('huanpodan_skill')
          player.hp = 1
          player.update()
          player.discard(player.getCards('he'))
          player.draw()
        },
      ],
    },
  },
  texts: {},
}

export const huanpodan_old: CardFile = {
  kind: {
    type: 'basic',
    mode: ['identity', 'guozhan'],
    enable: () => game.dead.length > 0,
    notarget: true,
    content: [
      ({ player }) =>
        player
          .chooseButton(['选择要复活的角色', game.dead.slice()], true)
          .set('ai', ({ link }) => get.attitude(_status.event.player, link))
          .orEnd(),
      ({ result }) => {
        const [seat] = result.links
        seat.revive(1)
        seat.draw()
      },
    ],
    ai: {
      order: (_card, player) => (game.dead.some((seat) => get.attitude(player, seat) > 3) ? 7 : -10),
      result: { player: (player) => (game.dead.some((seat) => get.attitude(player, seat) > 3) ? 2 : -10) },
    },
  },
  texts: {},
}

export const dujian: CardFile = {
  kind: {
    type: 'basic',
    fullskin: true,
    enable: true,
    filterTarget: (_card, _player, target) => target.countCards('h') > 0,
    content: [
      ...revealAndMatchColours,
      ({ event, target }) => {
        if (!event.$matched) target.addTempSkill('dujian2')
      },
    ],
    ai: {
      order: 2,
      result: {
        player: (player) => (player.countCards('h') <= Math.min(5, Math.max(2, player.hp)) ? -10 : 0),
        target: (player, target) => (target.hasSkill('dujian2') || !target.countCards('h') || player.countCards('h') <= 1 ? 0 : -1.5),
      },
    },
  },
  skills: {
    /** Tells the AI that 毒箭 has already failed on the seat this turn. */
    dujian2: {},
  },
  texts: { dujian: '毒箭' },
}

export const xiangyuye: CardFile = {
  kind: { ...dart, type: 'basic', filterTarget: (_card, player, target) => get.distance(player, target, 'attack') > 1 },
  texts: { xiangyuye: '翔羽叶' },
}

export const shenmiguo_old: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'trick',
    content: [
      ({ target }) => {
        const derived = Object.keys(lib.card).filter((name) => lib.card[name].derivation)
        if (get.mode() === 'stone') derived.remove('hslingjian_jinjilengdong')
        target.gainNew(derived.randomGet(), 'draw')
      },
    ],
    ai: { order: 7.3, useful: 2, value: 6, result: { target: 2 } },
  },
  texts: { shenmiguo_old: '神秘果' },
}

export const ximohu: CardFile = {
  kind: { ...createTreasure(['ximohu'], 6), fullskin: false },
  skills: {
    ximohu: {
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: (event) => event.nature === 'thunder',
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.recover(trigger.num)
        },
      ],
      ai: { effect: { target: (card) => (get.tag(card, 'thunderDamage') ? [0, 2] : undefined) } },
    },
  },
  texts: { ximohu: '吸魔壶', ximohu_bg: '魔' },
}

const resetXujin: Steps = [({ player }) => void (player.storage.xujin = 0)]

export const qipoguyu: CardFile = {
  kind: {
    ...createTreasure(['xujin'], 1),
    fullskin: false,
    equipDelay: false,
    loseDelay: false,
    clearLose: true,
    onEquip: resetXujin,
    onLose: resetXujin,
  },
  skills: { xujin: {} },
  texts: { qipoguyu: '奇魄古玉', xujin: '蓄劲', xujin_info: '此技能没有效果。' },
}
