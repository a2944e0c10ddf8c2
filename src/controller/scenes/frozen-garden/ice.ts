/** The ice comes in three stages and goes in one; each of them plays on to its next one. */
export const ice = ['ice_effect', 'ice_effect1', 'ice_effect2'];
