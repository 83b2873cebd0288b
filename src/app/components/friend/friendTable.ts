export interface FriendAnimationEntry {
  /** Animations of the skeleton that are played at the same time. The first one is on track 0. */
  readonly tracks: readonly string[];
  /** Effect sounds. One of them is played at random. */
  readonly sounds: readonly string[];
}

/** An animal with its animations and the paths of its files. */
export interface FriendType {
  readonly name: string;
  /** Indexed by the values of `FriendAnimation`. The `zs2` and `zs3` games each have their own `FriendAnimation`. */
  readonly animations: readonly FriendAnimationEntry[];
  /** The eyes look at this bone. */
  readonly eyesSettings?: { readonly lookBone: string };
  readonly path: {
    readonly spine: { readonly key: string; readonly textureUrl: string; readonly jsonUrl: string; readonly atlasUrl: string };
    /** Folders of the spoken names and of the effect sounds. */
    readonly audio: { readonly name: string; readonly effects: string };
  };
}

type Acting = Readonly<Record<string, FriendAnimationEntry>>;

const act = (track: string, ...sounds: string[]): FriendAnimationEntry => ({ tracks: [track], sounds });

/** Animations that the friends have in both the `zs2` and the `zs3` games. Some use the sound of another animation. */
export const sharedActing = {
  Eat: act('HEAD_EST', 'HEAD_EST'),
  Blink: act('HEAD_MORGANIE', 'HEAD_MORGANIE'),
  NotHappy: act('HEAD_NEDOVOLEN', 'HEAD_NEDOVOLEN'),
  Lick: act('HEAD_OBLIZIVAETSYA', 'HEAD_OBLIZIVAETSYA'),
  Sniff: act('HEAD_NYUHAET', 'HEAD_NYUHAET'),
  LookAround: act('HEAD_OGLYADIVANIE', 'HEAD_OGLYADIVANIE'),
  Excited01: act('HEAD_RADOST', 'HEAD_RADOST'),
  Excited02: act('PERS_RADOST', 'HEAD_RADOST'),
  Laugh: act('HEAD_SMEH', 'HEAD_SMEH'),
  Surprised: act('HEAD_UDIVLEN', 'HEAD_UDIVLEN'),
  Agree: act('HEAD_UTVERZHDENIE', 'HEAD_UTVERZHDENIE'),
  WalkL: act('PERS_HOD_L'),
  WalkLCart: act('PERS_HOD_CART'),
  EngGame01: act('PERS_KonecIgri', 'PERS_KonecIgri'),
  EngGame02: act('PERS_KonecIgri1', 'PERS_KonecIgri'),
  Hi: act('PERS_PRIVETSTVIE', 'PERS_PRIVETSTVIE'),
  Happy: act('PERS_SuperRadost', 'HEAD_RADOST'),
};

/** Animations that the friends have only in the `zs3` games. */
export const extraActing = {
  Talk01: act('HEAD_Razgovor'),
  Talk02: act('HEAD_Razgovor_1'),
  Talk03: act('HEAD_Razgovor_2'),
  Talk04: act('HEAD_Razgovor_3'),
  Pilot: act('Pilot'),
  Signal: act('Signal'),
  UfoStart: act('Tarelka_Start'),
  Kiss: act('HEAD_Kiss'),
  LeverIn: act('Richag_In'),
  LeverOn: act('Pers_Richag'),
  ShopCart1: act('SHOP_CART_1'),
  ShopCart2: act('SHOP_CART_2'),
};

/** Maps each animation to its index. */
export const numbered = <A extends Acting>(acting: A): { readonly [K in keyof A]: number } =>
  Object.fromEntries(Object.keys(acting).map((name, i) => [name, i])) as { [K in keyof A]: number };

/** Animations with the same index in the `zs2` and the `zs3` games. */
export const SharedFriendAnimation = numbered(sharedActing);

const ANIMALS = { Cat: 'cat', Dog: 'dog', Lion: 'lion', Monkey: 'monkey', Panda: 'panda', Raccoon: 'raccoon', Tiger: 'tiger' };

/** Returns the animals for the games with this prefix, `zs2` or `zs3`. */
export function friendTable(prefix: string, acting: Acting): Readonly<Record<keyof typeof ANIMALS, FriendType>> {
  const animations = Object.values(acting);
  const eyesSettings = { lookBone: 'Look' };
  const rows = Object.entries(ANIMALS).map(([key, animal]): [string, FriendType] => {
    const name = `animal_${animal}`;
    const file = `static/img/${prefix}/friends/${name}/${prefix}_${animal}`;
    const voices = `static/audio/${prefix}/friends/`;
    const path = {
      spine: { key: `${prefix}_${animal}`, textureUrl: `${file}.png`, jsonUrl: `${file}.json`, atlasUrl: `${file}.atlas` },
      audio: { name: voices, effects: `${voices}${name}/` },
    };
    return [key, { name, animations, eyesSettings, path }];
  });
  return Object.fromEntries(rows) as Record<keyof typeof ANIMALS, FriendType>;
}

/** Slots below the head. Games hide them to show only the head. */
export const FriendBodySlots = [
  'OSNOVA',
  'RUKAV_L_2',
  'RUKAV_L',
  'HAND_L',
  'HAND2_L',
  'RUKAV_R_2',
  'RUKAV_R',
  'HAND_R',
  'HAND2_R',
  'TRUSI',
  'SHTANINA_L',
  'TELO',
  'TELO_CTRL',
  'LEG_L',
  'SHTANINA_R',
  'LEG_R',
  'TAIL',
] as const;
