// Across, then down; the second pass also greys, tints and dims.
#pragma pass IgnoreDepth KeepDepth BothSides
#pragma pass IgnoreDepth KeepDepth BothSides
uniform sampler2D _MainTex;
uniform float _Factor = 1;
uniform float _Grayscale = 0;
uniform float _Overlay = 1;

#include quad

#ifdef FRAGMENT
void main()
{
    vec2 pixel = _Factor / vec2(textureSize(_MainTex, 0));
    vec2 way = PASS == 0 ? vec2(pixel.x, 0.) : vec2(0., pixel.y);
    vec3 c = texture(_MainTex, uv).rgb * .227
        + (texture(_MainTex, uv + way * 1.385).rgb + texture(_MainTex, uv - way * 1.385).rgb) * .3162
        + (texture(_MainTex, uv + way * 3.231).rgb + texture(_MainTex, uv - way * 3.231).rgb) * .0703;
    if (PASS == 1)
        c = mix(c, ToGray(c), _Grayscale) * color.rgb * _Overlay;
    result = vec4(c, 1.);
}
#endif
