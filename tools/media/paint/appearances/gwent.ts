/** Characters of the packs `gwent` and `mtg`. */
export default {
  gw_huoge: 'mage pointed old long purple', gw_aisinie: 'ranger elf flowers green hair:white', gw_enxier: 'royal short black hair:black shaven grim sword rest fire', gw_kaerweite: 'knight black shaven hair:brown banners',
  gw_falanxisika: 'royal elf circlet teal flowers', gw_haluo: 'savage furs horned full hair:black navy waves', gw_airuiting: 'knight undead crown skull navy snow', gw_laduoweide: 'royal bald red stubble grim',
  gw_dagong: 'is:triton-head teal waves', gw_bulanwang: 'royal furs old full blue snow', gw_kuite: 'savage furs flowing wild hair:ginger wine waves', gw_fuertaisite: 'royal short blue shaven hair:brown sword',
  gw_hengsaite: 'royal stout full gold', gw_fulisi: 'citizen uniform black shaven hair:blond', gw_gaier: 'mage elf wine hair:white skin:pale unarmed', gw_jieluote: 'rogue furs navy hair:grey stubble sword',
  gw_yenaifa: 'citizen black hair:black stars with:raven', gw_telisi: 'citizen bun teal hair:ginger with:fire-spell-cast', gw_xili: 'rogue braids teal hair:blond sword', gw_luoqi: 'rogue beret blue stubble with:crossbow',
  gw_yioufeisi: 'ranger elf scar moss hair:black', gw_yioufeisisp: 'ranger elf scar red hair:black sword', gw_aigeleisi: 'mage elf antlers green skin:moss hair:green forest',
  gw_aokeweisite: 'is:wyvern red peaks', gw_kaxier: 'knight helm black wings shaven', gw_luobo: 'is:horse-head brown', gw_mieren: 'mage furs antlers old long moss forest', gw_sanhanya: 'is:raven navy moon',
  gw_shanhu: 'mage orange hair:red waves', gw_zhangyujushou: 'is:giant-squid wine waves', gw_zhuoertan: 'rogue dwarf crest hair:ginger axe brown', gw_meizi: 'cleric wimple sand', gw_aimin: 'mage elf sky hair:ginger',
  gw_puxila: 'citizen beret red hair:blond with:banjo', gw_xigedelifa: 'cleric braids circlet white hair:blond', gw_laomaotou: 'head:semi-closed-eye skin:grey bare grey mace moon', gw_laomaotou2: 'head:cyclops skin:orange bare red mace fire',
  gw_qigaiwang: 'rogue bald stubble grey with:shiny-purse city', gw_bierna: 'royal furs circlet navy hair:grey grim', gw_haizhiyezhu: 'is:drakkar brown waves', gw_nitelila: 'knight undead horned teal axe snow',
  gw_linjing: 'head:animal-skull skin:sand furs moss staff forest', gw_kanbi: 'is:rooster gold sun', gw_hanmuduoer: 'knight horned gold full hair:blond divine with:hunting-horn', gw_nvyemo: 'citizen undead wine hair:black batwings moon',
  gw_kairuisi: 'savage sword red hair:ginger waves', gw_oudimu: 'citizen leather bald gold stubble merry with:mirror-mirror', gw_shasixiwusi: 'is:dragon-head moss fire', gw_lanbote: 'rogue brown hair:black stubble grim sword',
  gw_fenghuang: 'is:condor-emblem orange fire', gw_diandian: 'is:troll sand', gw_yisilinni: 'mage elf hood white stars', gw_feilafanruide: 'citizen cloak flowing elf circlet green hair:white',

  mtg_jiding: 'knight flowing white hair:brown stubble sun', mtg_jiesi: 'mage short teal young unarmed stars with:crystal-ball', mtg_lilianna: 'citizen circlet purple hair:black moon',
  mtg_qianzhuo: 'knight spiky goggles red hair:orange unarmed fire', mtg_nisha: 'ranger elf green hair:brown staff', mtg_ayeni: 'head:lion skin:white plate gold axe',
}
