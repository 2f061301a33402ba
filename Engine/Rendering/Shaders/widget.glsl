// Sprites, pictures and glyphs. Grey and colour of the material travel in the corners, so that they don't end a draw call.
#pragma pass Blend KeepDepth BothSides
uniform sampler2D _MainTex;
uniform float _Gray = 0;

#define NEEDS_GRAY
#include quad

#ifdef FRAGMENT
void main()
{
    vec4 c = QuadColor(_MainTex);
    result = vec4(mix(c.rgb, ToGray(c.rgb), gray), c.a);
}
#endif
