import { legibleShade } from './legibleShade';

test.each([
  { what: 'a colour that can be read', color: '#EC5A5A', surface: '#242424', shade: '#EC5A5A', isLegible: true },
  {
    what: 'a pale colour on a light ground',
    color: '#EC5A5A',
    surface: '#f3f3f3',
    shade: 'rgb(189, 72, 72)',
    isLegible: true,
  },
  {
    what: 'a translucent grey',
    color: 'rgba(255, 255, 255, 0.46)',
    surface: '#2f2f2f',
    shade: 'rgb(152, 152, 152)',
    isLegible: true,
  },
  {
    what: 'white on a middling colour',
    color: 'rgba(255, 255, 255, 1)',
    surface: '#EE7151',
    shade: 'rgb(255, 255, 255)',
    isLegible: false,
  },
  { what: 'near white on light grey', color: '#dcdcdc', surface: '#d3d3d3', shade: 'rgb(88, 88, 88)', isLegible: true },
  { what: 'a colour by name', color: 'grey', surface: '#ffffff', shade: 'grey', isLegible: true },
])('$what', ({ color, surface, shade, isLegible }) => {
  expect(legibleShade(color, surface, 4.5)).toEqual({ color: shade, isLegible });
});
