/** Characters of the pack `ow`. */
export default {
  ow_liekong: 'modern goggles teal hair:ginger merry with:pistol-gun', ow_sishen: 'modern bald skull wine with:sawed-off-shotgun', ow_tianshi: 'modern power braids sky hair:brown wings with:first-aid-kit',
  ow_falaozhiying: 'modern power helmet red skin:tan hair:black with:rocket', ow_zhixuzhiguang: 'modern bun visor gold skin:dark hair:black with:prism', ow_luxiao: 'modern earphones purple skin:dark hair:black merry with:speaker',
  ow_shibing: 'modern old stubble helmet moss scar rifle', ow_yuanshi: 'modern power helmet visor veil black sword', ow_chanyata: 'monk head:android-mask skin:sand wine unarmed divine',
  ow_dva: 'modern power earphones orange hair:black merry', ow_mei: 'modern furs furcap glasses red snow with:snowflake-2', ow_ana: 'modern braids beret old skin:tan sand rifle',
  ow_heibaihe: 'modern visor black skin:pale hair:black rifle', ow_maikelei: 'modern coat brimmed blue moustache hair:black sun with:revolver', ow_kuangshu: 'modern spiky goggles hair:red merry moss fire with:unlit-bomb',
  ow_tuobiang: 'modern dwarf apron cap blue hair:grey hammer', ow_baolei: 'is:tracked-robot blue city', ow_banzang: 'swordsman straw stubble green hair:black bow plum', ow_laiyinhate: 'modern power bald old moustache stout gold hammer',
  ow_luba: 'modern apron bandana stout gasmask orange with:meat-hook', ow_wensidun: 'is:gorilla brown city', ow_zhaliya: 'modern power ponytail stout hair:blond green with:ray-gun', ow_heiying: 'modern hood glasses navy skin:tan with:laptop',
  ow_orisa: 'is:battle-mech red city',
}
