/** Imports settings and music from files. */
import { openModal, showAlert } from '../../view/screen/modals.ts'
import { installAs } from '../extensions/archive.ts'
import { getExtensionSettings } from '../extensions/settings.ts'
import { getExtensionFolder, MAIN_SCRIPT } from '../extensions/pending.ts'
import { getValidSettings } from '../settings/validate.ts'
import { hasSameType } from '../storage/change.ts'
import { overlaySettings } from '../storage/config.ts'
import { isStoragePersistent } from '../storage/localstorage.ts'
import { updateSettingsAndData } from '../storage/saved.ts'
import { type Backup, readBackup, readStoredData } from './backup.ts'
import { type MergeDecision, hasProgress, mergeSaved, mergeSetting } from './merge.ts'
import { createConfig } from './rows.ts'
import { getKnownVersions, listVersions, storeVersions } from './versions.ts'

/** The choices in the import dialog. Each label has a set of details, such as the names of modes. */
type Offers = Map<string, Set<string>>
type KnownVersions = Pick<MergeDecision, 'knownHere' | 'knownThere'>
type StoredData = Awaited<ReturnType<typeof readStoredData>>

const REPLACE_LABEL = '替换'
const INSTALL_LABEL = '安装扩展'

/** Finds the choices to offer to the player, by merging the backup without storing the result. */
const findOffers = (
  { settings, saved, extensions, codes }: Backup,
  [ownSettings, ownSaved]: StoredData,
  known: KnownVersions,
): [Offers, expected: Set<string>, renamed: string[]] => {
  const offers: Offers = new Map()
  const expected = new Set<string>()
  const renamed: string[] = []
  const addOffer = (what: string, detail?: string, isExpected?: boolean): void => {
    offers.set(what, new Set([...(offers.get(what) ?? []), ...(detail ? [detail] : [])]))
    if (isExpected) expected.add(what)
  }
  const decision: MergeDecision = {
    ...known,
    replaces(what, where, isExpected) {
      addOffer(REPLACE_LABEL + what, where, isExpected)
      return false
    },
    renamed: (name) => renamed.push(name),
  }
  const own = getValidSettings(ownSettings)
  // Keep the player's own campaign selected instead of the imported one.
  if (Object.values(ownSaved.chess ?? {}).some(hasProgress)) delete settings.chess_leader_save_mode_config_chess
  for (const [name, value] of Object.entries(settings)) mergeSetting(name, own[name], value, decision)
  for (const [mode, record] of Object.entries(saved)) mergeSaved(mode, ownSaved[mode], record, decision)
  for (const name of extensions) if (codes[name]) addOffer(INSTALL_LABEL, name)
  return [offers, expected, renamed]
}

const formatOffer = (offer: string, details: Set<string>): string => {
  const label = details.size ? `${offer}（${[...details].join('、')}）` : offer
  return offer === INSTALL_LABEL ? label + '：代码可以控制游戏' : label
}

/** Returns what the player selects, or undefined if they cancel. `chosen` contains the initial selection. */
const askWhatToReplace = (offers: Offers, chosen: Set<string>): Promise<Set<string> | undefined> =>
  new Promise((resolve) => {
    const box = openModal('文件中的内容会与现有的合并，是否还要：', { 导入: () => resolve(chosen), 取消: () => resolve(undefined) })
    const rows = lib.setScroll(ui.create.div('.configpopped'))
    for (const [offer, details] of offers) {
      const onclick = (on: boolean): void => void (on ? chosen.add(offer) : chosen.delete(offer))
      createConfig({ name: formatOffer(offer, details), intro: '关闭时保留此设备上的', init: chosen.has(offer), onclick }, rows)
    }
    box.lastElementChild!.before(rows)
  })

const storeMerged = async ({ settings, saved, knownVersions }: Backup, decision: MergeDecision): Promise<void> => {
  const merged: Record<string, unknown> = {}
  const mergedSaved: Record<string, object> = {}
  const settingUpdaters = Object.entries(settings).map(([name, value]) => [
    name,
    (own: unknown) => (merged[name] = mergeSetting(name, own, value, decision)),
  ])
  const savedUpdaters = Object.entries(saved).map(([mode, record]) => [
    mode,
    (own: object) => (mergedSaved[mode] = mergeSaved(mode, own, record, decision)),
  ])
  if (!(await updateSettingsAndData(Object.fromEntries(settingUpdaters), Object.fromEntries(savedUpdaters))))
    throw new Error('Failed to store the imported settings')
  overlaySettings(merged)
  // Do not store the versions of items that the player chose not to import.
  const imported = listVersions(settings, saved)
  const present = new Set(listVersions(merged, mergedSaved))
  const versions = [...imported, ...knownVersions].filter((version) => present.has(version) || !imported.includes(version))
  if (versions.length) await storeVersions(versions)
}

/** Installs an extension from the code in the backup, or from its old files on this device. Returns false if it fails. */
const installExtension = async ({ codes, getSettingsOf }: Backup, name: string, withCode: boolean): Promise<boolean> => {
  const code =
    withCode && codes[name]
      ? new TextEncoder().encode(codes[name])
      : await window.shell?.files.read(`${getExtensionFolder(name)}/${MAIN_SCRIPT}`).catch(() => undefined)
  if (!code) return false
  try {
    await installAs(name, { [MAIN_SCRIPT]: code })
  } catch (error) {
    console.error(error)
    return false
  }
  const defaults = getExtensionSettings(name)
  for (const [key, value] of Object.entries(getSettingsOf(name)))
    if (!(key in defaults) || hasSameType(value, defaults[key])) game.saveExtensionConfig(name, key, value)
  return true
}

/** Imports a backup. Returns a message for the player, or undefined if they cancel. */
const importBackup = async (backup: Backup): Promise<string | undefined> => {
  const stored = await readStoredData()
  const known = { knownHere: new Set(getKnownVersions(stored[0])), knownThere: new Set(backup.knownVersions) }
  const [offers, expected, renamed] = findOffers(backup, stored, known)
  const chosen = offers.size ? await askWhatToReplace(offers, expected) : new Set()
  if (!chosen) return undefined
  await storeMerged(backup, { ...known, replaces: (what) => chosen.has(REPLACE_LABEL + what) })
  const missing: string[] = []
  for (const name of backup.extensions) if (!(await installExtension(backup, name, chosen.has(INSTALL_LABEL)))) missing.push(name)
  return [
    '导入成功' + (backup.invalidCount ? `，已忽略${backup.invalidCount}项无效的设置` : ''),
    ...(renamed.length ? ['与现有的重名，另存为：' + renamed.join('、')] : []),
    ...(missing.length ? ['以下扩展需另行安装：' + missing.join('、')] : []),
  ].join('\n')
}

export const importSettings = async (file: File): Promise<void> => {
  const text = await file.text()
  if (!text) return
  let news: string | undefined
  try {
    if (_status.savingDisabled || !(lib.db || isStoragePersistent())) throw new Error('This page cannot store anything')
    news = await importBackup(readBackup(text))
  } catch (error) {
    console.error(error)
    return showAlert('导入失败')
  }
  if (!news) return
  showAlert(news)
  lib.init.background()
  game.reload()
}

/** Stores a music file next to the game's own music, and plays it as the background music. */
export const importMusic = (file: File): void => {
  const name = 'custom' + (file.type.includes('ogg') ? '.ogg' : '.mp3')
  game.writeFile?.(file, 'audio/background', name, (error) => {
    if (error) return showAlert('导入失败')
    game.saveConfig('background_music_src', `${lib.assetURL}audio/background/${name}`)
    game.playBackgroundMusic()
  })
}
