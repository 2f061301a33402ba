// The ground below has the water's colours already; this adds the surface, and tints what dives.
// The red of the picture is the depth, with the shoreline at 0.2; the blue of the detail is the ripples.
#pragma pass Blend KeepDepth
#pragma order -100
uniform sampler2D _MainTex;
uniform sampler2D _Detail;
uniform vec4 _ShallowColor = vec4(0.26, 0.6, 0.62, 0.25);
uniform vec4 _DepthColor = vec4(0.1, 0.33, 0.47, 0.62);
uniform float _WaveSpeed = 1;
uniform float SC_DEPTH_OFF = 0;

#ifdef VERTEX
out vec2 uv;
out vec4 rippleUV;
out vec3 light;
out float surge;

void main()
{
    vec3 world = ToWorld(vertexPosition);
    float time = eye.w * _WaveSpeed;
    uv = vertexUV;
    // Each turned another way, or one would see the squares of which the picture of the ripples consists.
    vec2 small = mat2(.8, .6, -.6, .8) * world.xz / 13., wide = mat2(.92, -.39, .39, .92) * world.xz / 17.;
    rippleUV = vec4(small + time * vec2(.011, .016), wide - time * vec2(.013, .007));
    light = vertexColor.r * (Ambient(vec3(0., 1., 0.), world) + sunColor.rgb * max(sun.y, 0.));
    surge = sin(time * 1.3 + world.x * .5 + world.z * .35) * .022;
    gl_Position = viewProjection * vec4(world, 1.);
}
#else
in vec2 uv;
in vec4 rippleUV;
in vec3 light;
in float surge;

void main()
{
    float ripples = texture(_Detail, rippleUV.xy).b + texture(_Detail, rippleUV.zw).b - 1.;
    float depth = texture(_MainTex, uv).r - .2, shore = depth + surge;
    vec4 c = mix(_ShallowColor, _DepthColor, clamp(depth * 2., SC_DEPTH_OFF, 1.));
    c = vec4(c.rgb * (1. + ripples * .22), 1.) * c.a;
    float foam = smoothstep(.075, .02, shore - ripples * .05) * .6, glint = smoothstep(.62, .95, ripples) * .16;
    c = mix(c, vec4(.94, .98, .98, 1.), max(foam, glint));
    result = vec4(c.rgb * light, c.a) * smoothstep(-.012, .012, shore);
}
#endif
