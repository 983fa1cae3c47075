export const lvbu: Character = {
  entry: ['male', 'qun', 4, ['wushuang']],
  pairs: ['diaochan'],
  intro:
    '字奉先，五原九原人，骁勇善射，号称“飞将”，时人有“人中吕布，马中赤兔”之语。先后杀丁原、诛董卓，辗转割据徐州。公元198年被曹操围于下邳，城破缢杀于白门楼。',
  skills: {
    wushuang: { forced: true, locked: true, group: ['wushuang1', 'wushuang2'] },
    wushuang1: {
      audio: 2,
      trigger: { player: 'shaBegin' },
      forced: true,
      priority: -1,
      filter: ({ directHit }) => !directHit,
      content: [
        ({ trigger }) => {
          trigger.shanRequired = (trigger.shanRequired ?? 1) + 1
        },
      ],
    },
    wushuang2: {
      audio: 2,
      trigger: { player: 'juedou', target: 'juedou' },
      forced: true,
      priority: -1,
      filter: ({ turn }, player) => turn !== player,
      content: [
        ({ player, trigger }) => {
          const next = trigger.turn!.chooseToRespond({ name: 'sha' }, '请打出一张杀响应决斗')
          next.set('prompt2', '（共需打出2张杀）').set('autochoose', lib.filter.autoRespondSha)
          next.set('source', player).set('ai', (card: Card) => {
            const { player, source } = _status.event
            return get.attitude(player, source) < 0 && player.countCards('h', 'sha') > 1 ? get.unuseful2(card) : 0
          })
        },
        ({ trigger, result }) => {
          if (!result.bool) trigger.directHit = true
        },
      ],
    },
  },
  texts: {
    lvbu: '吕布',
    wushuang: '无双',
    wushuang_info: '锁定技，你使用【杀】的目标角色需依次使用两张【闪】才能抵消此【杀】；与你进行【决斗】的角色每次需依次打出两张【杀】。',
    wushuang1: '无双',
    wushuang2: '无双',
  },
}
