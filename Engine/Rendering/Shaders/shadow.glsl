// Depth seen from the sun.
#pragma pass DepthOnly PushBack

#ifdef VERTEX
void main()
{
    gl_Position = viewProjection * vec4(ToWorld(vertexPosition), 1.);
}
#else
void main()
{
}
#endif
