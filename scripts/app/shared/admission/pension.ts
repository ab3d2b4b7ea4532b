/** The pension scheme takes residents from 18 to 70 completed years. */
export const mayJoinPension = (age: number, isNonResident: boolean): boolean => !isNonResident && age >= 18 && age <= 70
