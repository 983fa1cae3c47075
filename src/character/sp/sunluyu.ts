export const sunluyu: Character = {
  entry: ['female', 'wu', 3, ['meibu', 'mumu']],
  intro: '字小虎，孙权与步练师的幼女，先嫁朱据，世称朱公主。因不肯附和废黜太子孙和，与姐姐孙鲁班结怨，后被其诬告参与谋刺孙峻，含冤遇害。',
  skills: {
    meibu: {
      trigger: { global: 'phaseUseBegin' },
      logTarget: 'player',
      filter: (event, player) => event.player !== player && get.distance(event.player, player, 'attack') > 1,
      check: (event, player) =>
        get.attitude(player, event.player) < 0 &&
        (player.getEquip('tengjia') || player.getEquip('bagua') || player.countCards('h', 'shan')),
      content: [
        ({ player, trigger: { player: charmed } }) => {
          charmed.storage.meibu = player
          charmed.addTempSkill('meibu_viewas')
          charmed.addTempSkill('meibu_range')
          charmed.markSkillCharacter('meibu', player, '魅步', `锦囊牌均视为杀且${get.translation(player)}视为在攻击范围内`)
        },
      ],
      $forbidsTricks: (card: CardLike): false | undefined =>
        _status.event.skill !== 'meibu_viewas' && get.type(card, 'trick') === 'trick' ? false : undefined,
      subSkill: {
        viewas: {
          mod: {
            cardEnabled: (card) => lib.skill.meibu.$forbidsTricks(card),
            cardRespondable: (card) => lib.skill.meibu.$forbidsTricks(card),
            cardSavable: (card) => lib.skill.meibu.$forbidsTricks(card),
          },
          enable: ['chooseToUse', 'chooseToRespond'],
          filterCard: { type: ['trick', 'delay'] },
          viewAs: { name: 'sha' },
          viewAsFilter: (player) => player.countCards('h', { type: ['trick', 'delay'] }) > 0,
          prompt: '将一张锦囊牌当杀使用或打出',
          check: () => 1,
          ai: {
            respondSha: true,
            effect: { target: (card, _player, _target, current) => (current < 0 && get.tag(card, 'respondSha') ? 0.8 : undefined) },
            order: 4,
            useful: -1,
            value: -1,
          },
        },
        range: {
          mod: { targetInRange: (card, player, target) => (card.name === 'sha' && target === player.storage.meibu ? true : undefined) },
          trigger: { player: 'useCard' },
          silent: true,
          filter: ({ skill }) => skill === 'meibu_viewas',
          content: [
            ({ player }) => {
              const { meibu: owner } = player.storage
              player.removeSkill('meibu_viewas')
              player.markSkillCharacter('meibu', owner, '魅步', `${get.translation(owner)}视为在攻击范围内`)
            },
          ],
          onremove: (player) => {
            player.unmarkSkill('meibu')
            delete player.storage.meibu
          },
        },
      },
      ai: { expose: 0.2 },
    },
    mumu: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: (card) => card.name === 'sha' || (get.type(card, 'trick') === 'trick' && get.color(card) === 'black'),
      $findWeapon: (player: Player, target: Player): Card | undefined => target.getDiscardableCards(player, 'e', { subtype: 'equip1' })[0],
      filterTarget: (_card, player, target) => target !== player && (lib.skill.mumu.$findWeapon(player, target) || target.getEquip(2)),
      check: (card) => 7 - get.value(card),
      content: [
        ({ event, player, target }) => {
          event.$hasBoth = lib.skill.mumu.$findWeapon(player, target) && target.getEquip(2)
          if (event.$hasBoth)
            player
              .chooseControl('武器牌', '防具牌')
              .set('prompt', '穆穆：弃置其武器牌，或装备其防具牌')
              .set('choice', player.getEquip(2) ? 0 : 1)
        },
        ({ event, player, target, result }) => {
          const [weapon, armour] = [lib.skill.mumu.$findWeapon(player, target), target.getEquip(2)]
          if (weapon && (!event.$hasBoth || result.control === '武器牌')) {
            target.discard(weapon)
            player.draw()
          } else if (armour) {
            target.$give(armour, player)
            player.equip(armour)
          }
        },
      ],
      ai: { order: 8, result: { target: (player, target) => (target.getEquip(2) && !player.getEquip(2) ? -2 : -1) } },
    },
  },
  texts: {
    sunluyu: '孙鲁育',
    meibu: '魅步',
    meibu_info:
      '其他角色的出牌阶段开始时，若你不在其攻击范围内，你可以令其本回合的锦囊牌均视为【杀】，直到其以此法使用一张【杀】；若如此做，本回合你视为在其攻击范围内。',
    mumu: '穆穆',
    mumu_info:
      '出牌阶段限一次，你可以弃置一张【杀】或黑色锦囊牌，然后选择一项：1.弃置一名其他角色装备的武器，并摸一张牌；2.将一名其他角色装备的防具移入你的装备区。',
  },
}
