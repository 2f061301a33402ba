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
    result = vec4(Glow(SurfaceColor() * Light(FlatNormal(world), world)), 1.);
}
#endif
