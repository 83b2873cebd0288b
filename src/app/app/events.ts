import type { GamesRegistry } from '#engine/game/gamesRegistry';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'gamesMap.show': [];
    'gamesMap.hide': [];
    'gamesMap.gameClick': [id: string];
    'gamesMap.settingsClick': [];
    'gamesMap.exitClick': [];
    'gamesMap.backToMainMapClick': [];
    'lobby.backToMainMap': [];
    'lobby.showCatalog': [name: string];
    'lobby.gameListLoadComplete': [registry: GamesRegistry];
    'map.getCatalogGame': [answer: (name: string) => void];
    'overlay.show.complete': [];
    'overlay.hide.complete': [];
  }
}
