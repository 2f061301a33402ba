// Facing quads. Colours with alpha 0 are added, so that fire and smoke share a draw call.
#pragma pass Blend KeepDepth BothSides
uniform sampler2D _MainTex;

#include quad

#ifdef FRAGMENT
#ifdef DEPTHMAP
float Distance(float depth)
{
    return 2. * viewSize.z * viewSize.w / (viewSize.w + viewSize.z - (depth * 2. - 1.) * (viewSize.w - viewSize.z));
}
#endif

void main()
{
    vec4 c = QuadColor(_MainTex);
#ifdef DEPTHMAP
    c *= clamp((Distance(texelFetch(depthMap, ivec2(gl_FragCoord.xy), 0).r) - Distance(gl_FragCoord.z)) * 4., 0., 1.);
#endif
    result = c;
}
#endif
