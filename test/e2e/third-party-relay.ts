/** Imitates a relay by another author: it supports only the basic messages, and frees a room as soon as its owner disconnects. */
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { type WebSocket, WebSocketServer } from 'ws'
import type { RunningServer } from '../../src/server/listen.ts'

interface Client {
  id: string
  socket: WebSocket
  /** The client's nickname and avatar. */
  profile: unknown[]
  room?: Room
}
interface Room {
  owner: Client
  config?: unknown
}

export const startPlainRelay = async (port: number): Promise<RunningServer> => {
  const clients = new Map<string, Client>()
  const rooms = Array.from<Room | undefined>({ length: 6 })
  let matches: any[] = []

  const sendMessage = ({ socket }: Client, ...message: unknown[]): void => socket.send(JSON.stringify(message))
  const listClientsIn = (room: Room): Client[] => [...clients.values()].filter((client) => client.room === room)
  const describeRooms = () => rooms.map((room) => (room?.config ? [...room.owner.profile, room.config, listClientsIn(room).length] : null))
  const describeClients = () => Array.from(clients.values(), ({ id, profile, room }) => [...profile, !room, null, id])
  const sendToLobby = (...message: unknown[]): void =>
    [...clients.values()].filter(({ room }) => !room).forEach((client) => sendMessage(client, ...message))
  const sendRooms = (): void => sendToLobby('updaterooms', describeRooms(), describeClients())

  const messages: Record<string, (client: Client, ...args: any[]) => void> = {
    key() {},
    changeAvatar(client, ...profile) {
      client.profile = profile
      sendToLobby('updateclients', describeClients())
    },
    enter(client, index: number, ...profile) {
      client.profile = profile
      const room = rooms[index]
      if (room && !room.config) return sendMessage(client, 'enterroomfailed')
      client.room = rooms[index] ??= { owner: client }
      if (room) sendMessage(room.owner, 'onconnection', client.id)
      else sendMessage(client, 'createroom', index)
      sendRooms()
    },
    config({ room }, config) {
      room!.config = config
      sendRooms()
    },
    events(_, what, key, kind) {
      if (typeof what === 'object') matches.unshift({ ...what, creator: key, id: String(matches.length), members: [key] })
      const match = matches.find(({ id }) => id === what)
      if (match) match.members = match.members.filter((member: string) => member !== key).concat(kind === 'join' ? key : [])
      matches = matches.filter(({ members }) => members.length)
      sendToLobby('updateevents', matches)
    },
    send: (_, id, text) => clients.get(id)?.socket.send(text),
    close: (_, id) => clients.get(id)?.socket.close(),
  }

  const server = new WebSocketServer({ port, host: '127.0.0.1' })
  server.on('connection', (socket) => {
    const client: Client = { id: String(1e9 + Math.floor(Math.random() * 9e9)), socket, profile: [] }
    clients.set(client.id, client)
    sendMessage(client, 'roomlist', describeRooms(), matches, describeClients(), client.id)
    socket.on('message', (data) => {
      const owner = client.room?.owner ?? client
      if (owner !== client) return sendMessage(owner, 'onmessage', client.id, String(data))
      const [, name, ...args] = JSON.parse(String(data))
      if (Object.hasOwn(messages, name)) messages[name](client, ...args)
    })
    socket.on('close', () => {
      const { room, id } = client
      clients.delete(id)
      if (room && room.owner !== client) sendMessage(room.owner, 'onclose', id)
      else if (room) {
        rooms[rooms.indexOf(room)] = undefined
        for (const guest of listClientsIn(room)) sendMessage(guest, 'selfclose')
      }
      sendRooms()
    })
  })
  await once(server, 'listening')
  return {
    port: (server.address() as AddressInfo).port,
    close() {
      for (const socket of server.clients) socket.terminate()
      server.close()
    },
  }
}
