import { expect, test } from 'vitest';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { drawSessions } from './sessions.ts';

test('the patterns come in a fixed order, and only one choice fills the gap', () => {
  const gapsOfThird = new Set<number>();
  for (let game = 0; game < 200; game++) {
    const sessions = drawSessions(Object.values(PersTypes));
    const filled = sessions.map(({ riders, gap, answer }) =>
      riders.map((kind, place) => (place === gap || kind === answer ? 'A' : kind ? 'B' : '-')).join(''),
    );
    expect(filled).toEqual(['A-AA-A', 'A-BA-B', 'AAAAAA', 'ABAABA']);
    expect(new Set(sessions.flatMap(({ choices }) => choices)).size).toBe(16);
    for (const { choices, riders, gap, answer } of sessions) {
      expect(riders[gap]).toBeUndefined();
      expect(riders.filter((kind) => kind !== answer && kind?.color === answer.color)).toEqual([]);
      expect(choices.filter((kind) => riders.includes(kind))).toEqual([answer]);
      const all = [...new Set([...choices, ...riders])].filter((kind) => !!kind);
      expect(unlikeLooks(all, all.length)).toEqual(all);
    }
    gapsOfThird.add(sessions[2]!.gap);
  }
  expect(gapsOfThird.size).toBe(6);
});
