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
    result = vec4(LitColor(), 1.);
}
#endif
