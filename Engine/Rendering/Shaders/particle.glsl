// Facing quads. Colours with alpha 0 are added, so that fire and smoke share a draw call.
#pragma pass Blend KeepDepth BothSides
uniform sampler2D _MainTex;
uniform vec4 _Area = vec4(0, 0, 0, 0);    // world rectangle to cut at: two corners

#define NEEDS_WORLD
#include quad

#ifdef FRAGMENT
float Distance(float depth)
{
    return 2. * viewSize.z * viewSize.w / (viewSize.w + viewSize.z - (depth * 2. - 1.) * (viewSize.w - viewSize.z));
}

void main()
{
    vec4 c = QuadColor(_MainTex);
    if (lampCount.y > 0.)
        c *= clamp((Distance(texelFetch(depthMap, ivec2(gl_FragCoord.xy), 0).r) - Distance(gl_FragCoord.z)) * 4., 0., 1.);
    if (_Area.x != _Area.z)
        c *= step(min(_Area.x, _Area.z), world.x) * step(world.x, max(_Area.x, _Area.z)) * step(min(_Area.y, _Area.w), world.y) * step(world.y, max(_Area.y, _Area.w));
    result = c;
}
#endif
