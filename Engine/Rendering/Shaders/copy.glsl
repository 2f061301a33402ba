// A picture as it is, over whatever was there.
#pragma pass IgnoreDepth KeepDepth BothSides
uniform sampler2D _MainTex;

#include quad

#ifdef FRAGMENT
void main()
{
    result = QuadColor(_MainTex);
}
#endif
