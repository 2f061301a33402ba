/*
 * Holds the OpenGL state and the table of resources, and runs a frame: SetView chooses target,
 * viewport and constants, then Clear and Draw work within them. Draw picks or compiles a program
 * for shader, pass and variant, binds the textures, sets the pass state and hands over to DrawMesh
 * or DrawQuads. The outside world knows resources only as integer handles, which Keep gives out
 * and Free takes back.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>All that is drawn through OpenGL 3.3. Belongs to the main thread.</summary>
internal sealed unsafe partial class GlDevice
{
    /// <summary>
    /// Times four vertices this is 65536, just what ushort indices can address.
    /// </summary>
    const int MostQuads = 16384;

    readonly GL gl;
    readonly Func<Vector2> windowSize;
    /// <summary>
    /// Entry 0 stays empty, so that handle 0 can mean the window or no map.
    /// </summary>
    readonly List<object?> resources = [null];
    readonly Stack<int> freeHandles = [];
    readonly Dictionary<(ShaderSource, int, ShaderVariant), GlProgram> programs = [];
    readonly uint viewBlock, copies, quadArray, quadVertices;
    readonly GlTexture white;
    /// <summary>
    /// The viewport, variant and target of the latest SetView, which Clear and Draw rely on.
    /// </summary>
    RectInt viewport;
    ShaderVariant viewVariant;
    GlTarget? target;

    public GlDevice(GL gl, Func<Vector2> windowSize)
    {
        this.gl = gl;
        this.windowSize = windowSize;
        Name = gl.GetStringS(StringName.Renderer);
        // Both are Mesa renderers that run on the processor.
        IsSoftware = Name.Contains("llvmpipe") || Name.Contains("softpipe");
        MemoryMb = ReadMemory();
        viewBlock = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.UniformBuffer, viewBlock);
        gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)sizeof(ViewConstants), null, BufferUsageARB.StreamDraw);
        // GlProgram ties its block "View" to the same point 0, so one buffer serves all programs.
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, viewBlock);
        copies = gl.GenBuffer();
        // Must exist before CreateQuadArray, which ties its attributes to it.
        quadVertices = gl.GenBuffer();
        quadArray = CreateQuadArray();
        white = CreateWhite();
        gl.Enable(EnableCap.DepthTest);
        gl.Enable(EnableCap.ScissorTest);
        gl.PolygonOffset(2, 2);
        // Expects color already multiplied by alpha: half transparent red is (0.5, 0, 0, 0.5) and
        // is added to half of what lies below.
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
    }

    public string Name { get; }
    public bool IsSoftware { get; }
    public int MemoryMb { get; }

    /// <summary>
    /// Call it once per handle: a second call would push the handle twice, and two resources would
    /// then share it.
    /// </summary>
    public void Free(int handle)
    {
        switch (resources[handle])
        {
            case GlMesh mesh:
                gl.DeleteVertexArray(mesh.Array);
                gl.DeleteBuffer(mesh.Vertices);
                gl.DeleteBuffer(mesh.Indices);
                break;
            case GlTexture texture:
                gl.DeleteTexture(texture.Texture);
                // A target is a texture as well, so it loses its texture above and its
                // framebuffers here.
                if (texture is GlTarget target)
                    FreeBuffers(target);
                break;
        }
        resources[handle] = null;
        freeHandles.Push(handle);
    }

    public void SetView(DrawView view)
    {
        target = view.Target == 0 ? null : (GlTarget)resources[view.Target]!;
        viewport = view.Viewport;
        Rebind();
        gl.Viewport(viewport.X, viewport.Y, (uint)viewport.Width, (uint)viewport.Height);
        viewVariant = (view.Constants.LightCount.X > 0 ? ShaderVariant.Lamps : 0) | (view.DepthMap != 0 ? ShaderVariant.DepthMap : 0);
        (view.Constants.LightCount.Z, view.Constants.LightCount.W) = (viewport.X, viewport.Y);
        // Uploaded only now, since the viewport's origin was just written into LightCount.
        gl.BindBuffer(BufferTargetARB.UniformBuffer, viewBlock);
        gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)sizeof(ViewConstants), in view.Constants, BufferUsageARB.StreamDraw);
        if (view.ShadowMap != 0)
            BindMap(GlProgram.ShadowMapUnit, view.ShadowMap, TextureCompareMode.CompareRefToTexture);
        if (view.DepthMap != 0)
            BindMap(GlProgram.DepthMapUnit, view.DepthMap, TextureCompareMode.None);
    }

    public void Clear(Color? color)
    {
        // Scissor and write masks limit a clear as well, and the last pass may have left writing
        // off.
        SetScissor(viewport);
        gl.ColorMask(true, true, true, true);
        gl.DepthMask(true);
        // Without a color only depth is cleared, and the picture stays.
        if (color is { } c)
            gl.ClearColor(c.R, c.G, c.B, c.A);
        gl.Clear(ClearBufferMask.DepthBufferBit | (color != null ? ClearBufferMask.ColorBufferBit : 0));
        if (target != null)
            target.IsStale = true;
    }

    public void Draw(in DrawBatch batch)
    {
        ShaderSource source = batch.Material.Shader.Source;
        // Bits of the view count only if the shader lists them in ViewVariants, which avoids
        // compiling programs that would be alike.
        ShaderVariant variant = batch.Variant | (batch.Mesh == null ? ShaderVariant.Quads : 0) | (batch.IsFar && source.UsesNormals ? ShaderVariant.Far : 0)
            | (viewVariant & source.ViewVariants);
        // Compiled at the first draw that needs it and kept until Dispose, even if it came out as
        // the magenta one.
        if (!programs.TryGetValue((source, batch.Pass, variant), out GlProgram? program))
            programs[(source, batch.Pass, variant)] = program = new(gl, source, batch.Pass, variant);
        program.Use(batch.Material);
        // May settle another target and rebind ours, so it comes before drawing.
        BindTextures(batch, source);
        SetPass(source.Passes[batch.Pass]);
        SetScissor(batch.Scissor is { } edges ? Overlap(edges, viewport) : viewport);
        if (target != null)
            target.IsStale = true;
        if (batch.Mesh == null)
            DrawQuads(batch.Quads, batch.Material);
        else
            DrawMesh(batch);
    }

    public void Dispose()
    {
        for (int i = 1; i < resources.Count; i++)
            if (resources[i] != null)
                Free(i);
        foreach (GlProgram program in programs.Values)
            program.Dispose();
        // Last, because everything above still calls into it.
        gl.Dispose();
    }

    /// <summary>
    /// Reuses the handle freed last before the table grows.
    /// </summary>
    int Keep(object made)
    {
        if (freeHandles.TryPop(out int handle))
            resources[handle] = made;
        else
        {
            handle = resources.Count;
            resources.Add(made);
        }
        return handle;
    }

    /// <summary>
    /// Sets every state both ways, so nothing is left over from the pass before. No flags means
    /// opaque, culled, and writing color and depth.
    /// </summary>
    void SetPass(ShaderPass pass)
    {
        Set(EnableCap.Blend, (pass & ShaderPass.Blend) != 0);
        Set(EnableCap.CullFace, (pass & ShaderPass.BothSides) == 0);
        Set(EnableCap.PolygonOffsetFill, (pass & ShaderPass.PushBack) != 0);
        bool writesColor = (pass & ShaderPass.DepthOnly) == 0;
        gl.ColorMask(writesColor, writesColor, writesColor, writesColor);
        gl.DepthMask((pass & ShaderPass.KeepDepth) == 0);
        // Equal depth passes, so a later pass can draw over the same surface.
        gl.DepthFunc((pass & ShaderPass.IgnoreDepth) == 0 ? DepthFunction.Lequal : DepthFunction.Always);
    }

    void Set(EnableCap what, bool on)
    {
        if (on)
            gl.Enable(what);
        else
            gl.Disable(what);
    }

    /// <summary>
    /// OpenGL refuses negative sizes, which Overlap yields for areas that don't meet.
    /// </summary>
    void SetScissor(RectInt area) => gl.Scissor(area.X, area.Y, (uint)Math.Max(area.Width, 0), (uint)Math.Max(area.Height, 0));

    static RectInt Overlap(RectInt a, RectInt b)
    {
        int left = Math.Max(a.X, b.X), bottom = Math.Max(a.Y, b.Y);
        // From 0 to 10 and from 20 to 25 give left 20 and width 10 - 20 = -10, which SetScissor
        // turns into an empty area.
        return new(left, bottom, Math.Min(a.X + a.Width, b.X + b.Width) - left, Math.Min(a.Y + a.Height, b.Y + b.Height) - bottom);
    }

    /// <summary>Two extensions tell it in kilobytes; cards without them share the memory of the system.</summary>
    int ReadMemory()
    {
        const int DedicatedMemory = 0x9047, FreeTextureMemory = 0x87FC;
        // The second extension writes four numbers, of which the first is used.
        int* kilobytes = stackalloc int[4];
        if (gl.IsExtensionPresent("GL_NVX_gpu_memory_info"))
            gl.GetInteger((GetPName)DedicatedMemory, kilobytes);
        else if (gl.IsExtensionPresent("GL_ATI_meminfo"))
            gl.GetInteger((GetPName)FreeTextureMemory, kilobytes);
        else
            return DeviceInfo.MemoryMb / 2;
        // Kilobytes to megabytes: 8388608 becomes 8192.
        return *kilobytes >> 10;
    }
}
