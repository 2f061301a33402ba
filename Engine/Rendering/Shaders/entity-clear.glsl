// See-through without inner faces: the first pass settles the depth.
#pragma pass DepthOnly
#pragma pass Blend KeepDepth
#define NEEDS_TINT
#include surface

#ifdef VERTEX
void main()
{
    gl_Position = PlaceSurface();
}
#else
void main()
{
    CutSurface();
    result = vec4(LitColor(), 1.) * tint.a;
}
#endif
