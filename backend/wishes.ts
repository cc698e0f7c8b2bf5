/**
 * How a test steers a service: `POST /_test/steer` with `{ [name]: { … } }` changes the record, which the
 * service reads at each request. It begins as what the service does unasked.
 */
export type Wishes = <T extends object>(name: string, unasked: T) => T;
