const permutation = [1, 5, 7, 6, 2, 8, 3, 0, 9, 4];
const inverse = [0, 4, 3, 2, 1, 5, 6, 7, 8, 9];

/** The product of two elements of the dihedral group of the pentagon: 0 to 4 turn it, 5 to 9 mirror it. */
function multiply(a: number, b: number) {
  const turned = ((a < 5 ? a + b : a - b) + 10) % 5;
  return a < 5 === b < 5 ? turned : turned + 5;
}

/** Verhoeff's check digit of a number; other characters are passed over. */
export function calculateCheckDigit(account: string) {
  const digits = (account.match(/\d/g) ?? []).toReversed().map(Number);
  const check = digits.reduce((sum, digit, index) => {
    let permuted = digit;
    for (let times = (index + 1) % 8; times > 0; times -= 1) permuted = permutation[permuted]!;
    return multiply(sum, permuted);
  }, 0);
  return String(inverse[check]);
}
