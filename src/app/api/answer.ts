/** Many servers put what they have to say into `data`. */
export interface Answer<Data> {
  data: Data;
}
