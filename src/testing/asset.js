/** Stands in for pictures, sounds and films where no bundler gives them an address. */
module.exports = 'asset';
