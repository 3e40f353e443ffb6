export { SearchBar } from '../Search/SearchButton';
