import { useSelector } from 'react-redux';

import type { RootState } from './store';

/** Components read with this hook. They write as all other code does, with `store.dispatch`: there is one store. */
export const useAppSelector = useSelector.withTypes<RootState>();
