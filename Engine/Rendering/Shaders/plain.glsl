// Colour times texture without light: lines, marks, maps.
#pragma pass Blend KeepDepth BothSides
uniform sampler2D _MainTex;
uniform float _Adds = 0;

#include quad

#ifdef FRAGMENT
void main()
{
    vec4 c = QuadColor(_MainTex);
    result = vec4(c.rgb, c.a * (1. - _Adds));
}
#endif
