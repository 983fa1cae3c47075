/** Characters that players designed. */
export default {
  connect: true,
  connectBanned: ['diy_tianyu', 'diy_yangyi', 'diy_lukang', 'ns_huamulan', 'ns_yuji', 'ns_duangui', 'ns_liuzhang'],
  perfectPair: { yuji: ['zuoci'] },
} satisfies Partial<CharacterPack>
