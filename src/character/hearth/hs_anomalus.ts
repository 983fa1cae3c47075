export const hs_anomalus: Character = {
  entry: ['male', 'wei', 4, ['mobao']],
  intro: '从魔法裂隙里溢出的奥术能量凝成的巨物。它记得每一次触碰，并以一场爆炸作答。',
  skills: {
    mobao: {
      enable: 'phaseUse',
      usable: 1,
      group: ['mobao2', 'mobao3'],
      filter: (_event, player) =>
        player.storage.mobao?.some((seat: Player) => seat.isIn()) && player.countCards('h', { color: 'black' }) > 0,
      position: 'he',
      filterCard: { color: 'black' },
      selectCard: [1, 3],
      check: (card) => 8 - get.value(card),
      selectTarget: -1,
      filterTarget: (_card, player, target) => player.storage.mobao.includes(target),
      line: 'thunder',
      content: [({ target, cards }) => target.damage(cards.length, 'thunder')],
      ai: { order: 9, threaten: 0.7, result: { target: (player, target) => get.damageEffect(target, player, target, 'thunder') } },
    },
    mobao2: {
      trigger: { player: 'damageEnd' },
      silent: true,
      filter: ({ source }, player) => source && source !== player,
      content: [({ player, trigger }) => (player.storage.mobao ??= []).add(trigger.source)],
      ai: { maixie_defend: true },
    },
    mobao3: { trigger: { player: 'phaseEnd' }, silent: true, content: [({ player }) => void delete player.storage.mobao] },
  },
  texts: {
    hs_anomalus: '阿诺玛鲁斯',
    mobao: '魔爆',
    mobao_info: '出牌阶段限一次，若你有黑色手牌，你可以弃置至多三张黑色牌，对自你上个回合结束后伤害过你的所有角色各造成等量的雷电伤害。',
  },
}
