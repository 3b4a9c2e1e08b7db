/** How fights of the hard and of the nightmare track differ, and how they are reported. */
import { Data } from '#game/data/Data';
import { Track } from '#game/data/tables';
import { END_FIELDS, type FightEnd } from '#game/fight/requests/endReport';
import { ServerMsg } from '#game/network/ServerMsg';
import { currentPosition } from '../home/campaign';
import { announceStageEnd } from '../stage.end';

export const TEAM_TRACKS = {
  [Track.Hard]: { show: ServerMsg.barrier_hard_fight_show, end: ServerMsg.barrier_hard_fight_end, paint: '#b8383f' },
  [Track.Nightmare]: {
    show: ServerMsg.barrier_night_fight_show,
    end: ServerMsg.barrier_night_fight_end,
    paint: '#3d2a63',
  },
};

export type TeamTrack = keyof typeof TEAM_TRACKS;

/** Whether a team, counted from 0, has won since the player came to this stage. */
export const hasWon = (team: number) => team + 1 in Data.barrierData.hardProgress;

const endOf = (track: TeamTrack) =>
  ({
    url: TEAM_TRACKS[track].end,
    fields: END_FIELDS,
    announce: announceStageEnd,
    isOpen(form) {
      if (!form.has('map')) return undefined;
      const { map, section, isClosed } = currentPosition();
      const team = Number(form.get('small')) - 1;
      const isSameStage = Number(form.get('map')) === map && Number(form.get('section')) === section && !isClosed;
      return isSameStage && !hasWon(team);
    },
  }) satisfies FightEnd;

export const TEAM_ENDS = { [Track.Hard]: endOf(Track.Hard), [Track.Nightmare]: endOf(Track.Nightmare) };
