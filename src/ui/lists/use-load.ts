import { useEffect, useEffectEvent, useRef, useState } from 'react';

export type LoadPhase = 'loading' | 'failed' | 'loaded';

/** Undefined or a rejection stands for a failed call. A load of several steps can ask `isNewest` between them. */
type Load<Data> = (isNewest: () => boolean) => Promise<Data | undefined>;

interface Options<Data> {
  load: Load<Data>;
  /** What the page shows (an id, a tab): another value drops the record and loads again. */
  of?: string;
  /** Gets each record as it is shown, never one that a newer call has overtaken. */
  onLoaded?: (data: Data) => void;
}

export interface Loaded<Data> {
  /** The last record that came. It stays during a reload and after a failed one. */
  data: Data | undefined;
  phase: LoadPhase;
  reload: () => Promise<void>;
  /** Changes the record as it is now, not as it was drawn. Does nothing while there is none. */
  change: (change: (data: Data) => Data) => void;
}

/** One record from the service, loaded at mount. Of calls that overlap, the newest wins. */
export function useLoad<Data>({ load, of = '', onLoaded }: Options<Data>): Loaded<Data> {
  const { data, phase, run, clear, change } = useLoadOnDemand<Data>();
  const reload = async () => void (await run(load, onLoaded));

  const [shown, setShown] = useState(of);
  if (shown !== of) {
    setShown(of);
    clear();
  }
  const begin = useEffectEvent(() => {
    // The previous record's reply may have come between the drawing and this effect.
    clear();
    void reload();
  });
  useEffect(() => begin(), [of]);

  return { data, phase: phase === 'idle' ? 'loading' : phase, reload, change };
}

/** `useLoad` for a caller that decides itself when to load, and what. The phase is "idle" until then. */
export function useLoadOnDemand<Data>() {
  const [state, setState] = useState<{ data?: Data; phase: LoadPhase | 'idle' }>({ phase: 'idle' });
  const newest = useRef(0);

  /** Tells whether its record is the one shown now. */
  const run = async (load: Load<Data>, onLoaded?: (data: Data) => void): Promise<boolean> => {
    const number = ++newest.current;
    const isNewest = () => number === newest.current;
    setState((now) => ({ ...now, phase: 'loading' }));
    const data = await load(isNewest).catch(() => undefined);
    if (!isNewest()) return false;
    if (data === undefined) {
      setState((now) => ({ ...now, phase: 'failed' }));
      return false;
    }
    setState({ data, phase: 'loaded' });
    onLoaded?.(data);
    return true;
  };

  return {
    data: state.data,
    phase: state.phase,
    run,
    /** Drops the record, before a `run` for another one. */
    clear: () => setState({ phase: 'idle' }),
    change: (change: (data: Data) => Data) =>
      setState((now) => (now.data === undefined ? now : { ...now, data: change(now.data) })),
  };
}
