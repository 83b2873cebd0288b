/**
 * Turns the record into compact JSON, without changing its structure first.
 */
export const make = async (data: unknown) => ({ json: JSON.stringify(data) });
