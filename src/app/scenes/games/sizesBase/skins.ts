/** Skins of the helicopters' skeleton: the big, the medium and the small one each have their own colours. */
export const SKINS = ['big', 'medium', 'small'] as const;
