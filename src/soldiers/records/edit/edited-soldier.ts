import { useEffect } from 'react';

import { create } from '@/frame/storage/create';

const useEditedSoldier = create<{ id: number | null }>()(() => ({ id: null }));

/** The soldier just edited: the calculator doesn't open their congratulations by itself on the way back. */
export const useEditedSoldierId = () => useEditedSoldier((state) => state.id);
export const setEditedSoldierId = (id: number | null) => useEditedSoldier.setState({ id });

/** For the calculator: once it is left, the next visit is like any other. */
export const useForgetEditedSoldier = () => useEffect(() => () => setEditedSoldierId(null), []);
