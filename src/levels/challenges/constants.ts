/** From left to right, behind whatever belongs to a challenge. */
export const CHALLENGES_BG_GRADIENT = ['#37E6FF', '#00FF87'];
