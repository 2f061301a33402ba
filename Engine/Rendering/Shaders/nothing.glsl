// Draws nothing.
#pragma pass Blend KeepDepth

#ifdef VERTEX
void main()
{
    gl_Position = vec4(2., 2., 2., 1.);
}
#else
void main()
{
    result = vec4(0.);
}
#endif
