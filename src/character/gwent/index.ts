export default { cardType: { gwmaoxian: 0.5 }, translate: { gwmaoxian: '冒险', gw_mierjiata: '米尔加塔' } } satisfies Partial<CharacterPack>
